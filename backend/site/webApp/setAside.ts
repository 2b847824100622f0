/*
 * Offers two ways out, both of which close the page, though only the first also reports a `flow`.
 * The script renames the second link by its position, so the order of `links` matters.
 */
import { webAppPage } from './page';

export const SET_ASIDE_PAGE = () =>
  webAppPage({
    title: 'Set money aside for taxes',
    text: 'Put a part of each payment you get aside, and no quarter will surprise you. A third is a safe start.',
    links: [
      { text: 'I have set it up', query: { flow: 'SetAside', close_status: 'true' } },
      { text: 'Skip', query: { close_status: 'true' } },
    ],
    // Who comes on purpose has nothing to skip.
    script: `
  if (new URLSearchParams(location.search).get('show_skip') !== 'true')
    document.querySelectorAll('a')[1].textContent = 'Close';`,
  });
