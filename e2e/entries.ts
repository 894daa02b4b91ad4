import type { Page } from '@playwright/test';

/** Of two buttons with one name, the lower. */
export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

export async function choose(page: Page, field: string, option: string, nth = 0) {
  await page.getByRole('combobox', { name: field, exact: true }).click();
  await page.getByRole('option', { name: option, exact: true }).nth(nth).click();
}

export const answer = (page: Page, question: string, option: string | RegExp) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: option, exact: true }).click();

export const enter = (page: Page, field: string, text: string) =>
  page.getByRole('textbox', { name: field, exact: true }).fill(text);
