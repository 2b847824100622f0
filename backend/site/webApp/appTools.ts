/*
 * Builds the tools page of the web app, whose links carry their orders to the app as query values.
 */
import { CLOSE, webAppPage } from './page';

export const APP_TOOLS_PAGE = (now: number) => {
  // Taken from the given time, not the machine's clock: within 2026 the page offers 2025 and 2026.
  const thisYear = new Date(now).getFullYear();
  return webAppPage({
    title: 'Tools',
    text: 'Everything that makes your taxes easier, in one place.',
    links: [
      {
        text: 'See my deductions',
        query: {
          navigationScreen: 'DeductionSummary',
          navigationParam: JSON.stringify({ year: thisYear }),
        },
      },
      { text: 'Export my data', query: { navigationScreen: 'ExportData', dontReplace: 'true' } },
      ...[thisYear - 1, thisYear].map((year) => ({
        text: `Work on ${year}`,
        query: { switchYear: String(year) },
      })),
      CLOSE,
    ],
  });
};
