import { TODAY } from '../../../scripts/jest/today';
import type { SharableStory } from '../../../src/contract/records/sharableStories';
import type { ItemizedDeductionSummary } from '../../../src/contract/records/summaries';
import { TAX_RATE } from '../../domain/taxYear';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

const storiesOf = async (user: Awaited<ReturnType<ReturnType<typeof startBackend>['signIn']>>) =>
  (await user.get<{ stories: SharableStory[] }>('/transaction/get_sharable_stories_v2/')).stories;

const openingOf = ({ html = '' }: SharableStory) => /id="text-to-replace">([^<]*)</.exec(html)?.[1];

it('tells stories of every kind about what a person deducts', async () => {
  const user = await startBackend().signIn(KNOWN_USER);
  const stories = await storiesOf(user);
  expect(stories.map(openingOf)).toEqual(expect.arrayContaining(['You saved', 'You deducted']));
  const [year] = stories;
  const { business_deductions } = await user.get<ItemizedDeductionSummary>(
    `/transaction/schedule_wise_deduction_summary/?year=${new Date(TODAY).getFullYear()}`,
  );
  const saved = Math.round(Number(business_deductions) * TAX_RATE).toLocaleString('en-US');
  expect(year).toMatchObject({ theme: 'dark', de_amt_str: saved });
  expect([year!.merchant_name, year!.bottom_text]).toEqual([undefined, undefined]);
  for (const { html, de_amt_str, de_perct, should_use_de_perct } of stories) {
    expect(html).toContain(should_use_de_perct ? `>${de_perct}%<` : `>$${de_amt_str}<`);
  }
  expect(stories.some(({ should_use_de_perct }) => should_use_de_perct)).toBe(true);
  expect(stories.some(({ bottom_text }) => bottom_text)).toBe(true);
});

it('has nothing to tell before there is a deduction, and then takes names as text', async () => {
  const user = await startBackend({ scenario: 'new-user' }).signIn('new@velmor.test');
  expect(await storiesOf(user)).toEqual([]);
  for (const day of ['2026-01-05', '2026-02-05', '2026-03-05']) {
    for (const irs_category of ['Phone', 'Shipping', 'Rent']) {
      await user.send('POST', '/transaction/manual_expense/', {
        merchant_name: '<script>steal()</script>',
        amount: 100,
        start_date: day,
        irs_category,
      });
    }
  }
  const [, merchant] = await storiesOf(user);
  expect(merchant).toMatchObject({ merchant_name: '<script>steal()</script>', de_amt_str: '195' });
  expect(merchant!.html).not.toContain('<script');
});

it('gives the frame of a story, which has no origin, its fonts and nothing else', async () => {
  const { app } = startBackend();
  const ask = (path: string) => app.request(path, { headers: { origin: 'null' } });
  const font = await ask('/website/fonts/Inter-ExtraBold.woff2');
  expect([font.status, font.headers.get('access-control-allow-origin')]).toEqual([200, '*']);
  expect((await ask('/website/fonts/..%2Ficon.svg')).status).toBe(404);
  expect((await ask('/json/profession-list.json')).status).toBe(403);
});
