import type { Page } from '@playwright/test';

/** Opens a section of the pages that show every element of the kit. */
export async function openGallery(page: Page, section: string) {
  await page.goto('/?gallery');
  await page.getByRole('button', { name: section }).click();
}
