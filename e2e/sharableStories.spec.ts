import { readFileSync } from 'node:fs';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';

test('a notification leads to the stories, and a story is shared as a picture', async ({
  page,
}) => {
  // Without a share sheet the browser saves the picture.
  await page.addInitScript(() =>
    Object.assign(navigator, { share: undefined, canShare: undefined }),
  );
  await signIn(page);
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.goto('/?link=velmor://SHARABLE_STORIES');
  const explore = page.getByRole('button', { name: 'Explore stories' });
  await expect(explore).toBeVisible();
  await expectAccess(page);
  await explore.click();

  await expect(page.getByRole('heading', { name: /^Story 1 of/ })).toBeVisible();
  await expectAccess(page);
  await page.getByRole('button', { name: 'Next story' }).click();
  const story = page.frameLocator('iframe[title="Story 2"]');
  const opening = story.locator('#text-to-replace');
  await expect(opening).toHaveText('You saved');
  const reach = await opening.evaluate(() => {
    const tries = [() => parent.document, () => window.localStorage, () => document.cookie];
    return tries.map((look) => {
      try {
        return typeof look();
      } catch {
        return 'refused';
      }
    });
  });
  expect(reach).toEqual(['refused', 'refused', 'refused']);

  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share', exact: true }).click();
  const picture = readFileSync(await (await saved).path());
  expect(picture.subarray(1, 4).toString()).toBe('PNG');
  // Twice as large as on the screen, so that it looks good elsewhere.
  expect(picture.readUInt32BE(16)).toBeGreaterThan(700);
  await expect(opening).toHaveText('You saved');

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'TAKE ACTION NOW!' }).first()).toBeVisible();
});
