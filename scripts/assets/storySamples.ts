// Draws the pictures of the stories' welcome from the stories of two demo users:
// CHROME_PATH=/usr/bin/chromium npx tsx scripts/assets/storySamples.ts
import { basename, join } from 'node:path';
import { chromium } from 'playwright-core';
import { KNOWN_USER, type Scenario } from '../../backend/scenarios';
import { startBackend } from '../../backend/testing';
import type { SharableStory } from '../../src/contract/records/sharableStories';

const root = join(__dirname, '../..');
/**
 * The order matters: it decides which story gets which image number.
 */
const SCENARIOS: Scenario[] = ['returning', 'many'];

/**
 * Each scenario gets its own backend, so the two users can be read at the same time.
 */
const storiesIn = async (scenario: Scenario) => {
  const user = await startBackend({ scenario }).signIn(KNOWN_USER);
  const reply = await user.get<{ stories: SharableStory[] }>(
    '/transaction/get_sharable_stories_v2/',
  );
  return reply.stories;
};

const draw = async () => {
  // Promise.all returns results in the order of the scenarios, whichever finishes first, so the
  // numbering doesn't depend on timing.
  const stories = (await Promise.all(SCENARIOS.map(storiesIn))).flat();
  const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH });
  const page = await browser.newPage({ viewport: { width: 300, height: 560 } });
  // Answers requests for fonts from the local folder by file name. The header is needed since
  // browsers load fonts under CORS rules, and a page set from a string has no matching origin.
  await page.route('**/*.woff2', (route) =>
    route.fulfill({
      path: join(root, 'public/fonts', basename(route.request().url())),
      headers: { 'access-control-allow-origin': '*' },
    }),
  );
  for (const [place, { html = '' }] of stories.entries()) {
    // A ground of one colour makes a small file.
    await page.setContent(html.replace(/radial-gradient\([^,]+, (#\w+).*\)/, '$1'));
    // Without this wait a picture could be taken in a fallback font.
    await page.evaluate(() => document.fonts.ready);
    await page.screenshot({ path: join(root, `backend/site/storySamples/image${place + 1}.png`) });
  }
  await browser.close();
};

void draw();
