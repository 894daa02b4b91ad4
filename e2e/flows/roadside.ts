/*
 * Walks ask for help on the road with these steps. `reachRoadsideSummary` joins them: it leaves a
 * first page that the walk has already filled in, describes a dead battery, asks for texts and
 * waits for the button that submits, without pressing it.
 */
import type { Page } from '@playwright/test';
import { answer, press } from '../entries';

export const openRoadside = (page: Page) => page.getByRole('button', { name: 'Roadside assistance' }).click();

export async function pick(page: Page, field: string, option: string) {
  await page.getByRole('combobox', { name: field }).click();
  // The text inside the option is compared whole, so an option that merely contains the words is
  // not taken.
  await page.getByRole('option').getByText(option, { exact: true }).click();
}

export const denyAccident = (page: Page) => answer(page, 'Was your vehicle vandalized', 'No');

/**
 * The pattern leaves the end open, so the button may show more behind the word, such as the
 * address.
 */
export const chooseHome = (page: Page) => page.getByRole('button', { name: /^Home/ }).click();

/** Fills in and confirms "Vehicle information". */
export async function reportDeadBattery(page: Page, vehicle: string) {
  await pick(page, 'Select the vehicle from your policy', vehicle);
  await pick(page, 'Please select the vehicle problem', 'Dead battery');
  // Part of a caption is enough here, since Playwright looks for a plain string anywhere in the
  // name.
  await pick(page, 'best describes the problem', 'Vehicle never started');
  await answer(page, 'Will you be with the vehicle', 'Yes');
  await press(page, 'Continue');
}

/** Fills in "Contact information". */
export async function askForTexts(page: Page, reporter: string) {
  await answer(page, "Who's reporting this claim?", reporter);
  await pick(page, 'Phone type', 'Mobile');
  await answer(page, 'Select notification preference', 'Text');
}

/** From the filled-in first page to the summary. */
export async function reachRoadsideSummary(page: Page, { vehicle, reporter }: { vehicle: string; reporter: string }) {
  await press(page, 'Continue');
  await reportDeadBattery(page, vehicle);
  await askForTexts(page, reporter);
  await press(page, 'Continue');
  await page.getByRole('button', { name: 'Submit Request' }).waitFor();
}
