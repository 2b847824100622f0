/*
 * Fills in parts of the tax profile through the accessible roles and names of the fields, on the
 * page that the calling test hands over. The helpers share no state and open no screen themselves:
 * each one expects its fields to be on show already.
 */
import type { Page } from '@playwright/test';

/** Who files, and from where. */
export const enterPerson = async (page: Page) => {
  const enter = (name: string, text: string) => page.getByRole('textbox', { name }).fill(text);
  await enter('Social Security number', '123456789');
  await enter('Phone number', '5035550142');
  await enter('Number and street', '8 Pine Road');
  await enter('City', 'Salem');
  await enter('Zip code', '97301');
  await page.getByRole('button', { name: 'State of residence: Select state' }).click();
  await page.getByRole('radio', { name: 'Oregon' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  // Waits until the dialog has left the DOM, so that the caller's next step cannot meet it while
  // it is still closing.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
};

/** What of the home and the car is used for business. */
export const enterBusinessShare = async (page: Page) => {
  const enter = (name: RegExp, text: string) => page.getByRole('textbox', { name }).fill(text);
  // The anchor at the end keeps a label that goes on after "your home" from matching. Each part
  // stays below its whole: 100 of 1000 for the office, 300 of 900 for the miles.
  await enter(/your home$/, '1000');
  await enter(/home office/, '100');
  await enter(/^Miles driven/, '900');
  await enter(/^Business miles/, '300');
};

export const denyTaxPayments = async (page: Page) => {
  // Each "No" is looked up inside its own group, because a click on a locator that matches several
  // radios fails.
  for (const name of [/federal taxes/, /Oregon taxes/])
    await page.getByRole('radiogroup', { name }).getByRole('radio', { name: 'No' }).click();
};
