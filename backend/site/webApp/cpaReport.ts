/*
 * Builds a page of fixed advice whose first, highlighted link names an app screen in its query and
 * whose second link closes the page.
 */
import { CLOSE, webAppPage } from './page';

export const CPA_REPORT_PAGE = () =>
  webAppPage({
    title: 'Your CPA report',
    text: 'Our CPAs have looked through your year. These three steps save the most.',
    more: `<ol>
<li>Review the expenses that are still waiting for you.</li>
<li>Claim the part of your home that you work in.</li>
<li>Pay your quarterly taxes on time.</li>
</ol>`,
    links: [{ text: 'Review expenses', query: { navigationScreen: 'PossibleCards' } }, CLOSE],
  });
