import { readFileSync } from 'node:fs';
import { expect, test } from './fixtures';
import { expectAccess } from './pages/access';
import { signIn } from './pages/signIn';
import config from './playwright.config';

const { args = [], ...launchOptions } = config.use?.launchOptions ?? {};

// Chromium plays a camera that sees a green field.
test.use({
  launchOptions: {
    ...launchOptions,
    args: [...args, '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

test('a picture is taken and shared with the words of a story', async ({ page }) => {
  // Without a share sheet the browser saves the picture.
  await page.addInitScript(() =>
    Object.assign(navigator, { share: undefined, canShare: undefined }),
  );
  await signIn(page);
  await expect(page.getByRole('tab', { name: /Home/ })).toBeVisible();
  await page.goto('/?screen=SharableStories.StoriesList');
  await page.getByRole('button', { name: 'Next story' }).click();
  await page.getByRole('button', { name: 'Camera', exact: true }).click();
  await expect(page.getByRole('heading', { name: /^I saved \$/ })).toBeVisible();
  await page.getByRole('button', { name: 'Take picture' }).click();
  await expect(page.getByRole('button', { name: 'Retake' })).toBeVisible();
  await expectAccess(page);

  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Share', exact: true }).click();
  const picture = readFileSync(await (await saved).path()).toString('base64');
  const [above, behindWords] = await page.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = image.width;
    canvas.height = image.height;
    const context = canvas.getContext('2d');
    context?.drawImage(image, 0, 0);
    const greenAt = (y: number) => context?.getImageData(image.width / 2, y, 1, 1).data[1] ?? 0;
    return [greenAt(100), greenAt(image.height - 5)];
  }, picture);
  expect(above).toBeGreaterThan(100);
  expect(behindWords).toBeLessThan(60);
});
