/*
 * Finds and operates page elements by their accessible role and name, so tests speak in visible
 * labels. Covered pages stay in the document, hence the visibility filters and the choice of the
 * last match.
 */
import { type Locator, type Page, expect } from '@playwright/test';

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** Covered pages keep their texts. */
export const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/**
 * Checks the texts one after another; strings must match in full, and one visible match is enough.
 */
export async function see(page: Page, ...texts: (string | RegExp)[]) {
  for (const text of texts) {
    await expect(page.getByText(text, { exact: true }).filter({ visible: true }).first()).toBeVisible();
  }
}

/** Of two buttons with one name, the lower. */
export const press = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', { name, exact: true }).last().click();

/**
 * nth separates options that share a name, counting from 0.
 */
export async function choose(page: Page, field: string, option: string, nth = 0) {
  await page.getByRole('combobox', { name: field, exact: true }).click();
  await page.getByRole('option', { name: option, exact: true }).nth(nth).click();
}

/**
 * The question may be a fragment, while a string option must match exactly.
 */
export const answer = (page: Page, question: string, option: string | RegExp) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: option, exact: true }).click();

export const enter = (page: Page, field: string, text: string) =>
  page.getByRole('textbox', { name: field, exact: true }).fill(text);
