// Both starts on a phone's processor and network: a first visit, and one with stored data.
import { median } from './pageTimes.mjs';

/** Stands on the home's first card. */
export const HOME = 'Review now';

/**
 * The processor is slowed to a quarter of its speed.
 */
const SLOWER = 4;
/**
 * Latency is in milliseconds and throughput in bytes a second, hence the division by 8: 9 megabits
 * down are 1,125,000 bytes.
 */
const NETWORK = {
  offline: false,
  latency: 60,
  downloadThroughput: 9e6 / 8,
  uploadThroughput: 3e6 / 8,
};

/** Inside the page: the time since its start, once a press reaches the text. */
export const usableSince = (wanted) => {
  const text = [...document.querySelectorAll('#root [dir]')].find((element) =>
    element.textContent.startsWith(wanted),
  );
  // Zero and false both keep waitForFunction asking; the first time above zero ends the wait and
  // is the result.
  if (!text) return 0;
  const { x, y, width, height } = text.getBoundingClientRect();
  const pressed = document.elementFromPoint(x + width / 2, y + height / 2);
  // The press may land on the text itself or elsewhere in the button around it. Something lying
  // over the text, such as a splash screen, makes this false.
  const isReached = text.contains(pressed) || pressed?.closest('button')?.contains(text);
  return isReached && performance.now();
};

/**
 * Returns the function that ends the slowing. The newcomers' pages do not need it, as their
 * contexts are closed.
 */
const slowDown = async (page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', NETWORK);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return async () => {
    await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    await session.detach();
  };
};

const start = async (page, address, wanted) => {
  // Goes on as soon as the navigation is committed, so that the looking starts before the page has
  // loaded.
  await page.goto(`${address}/?framed=1`, { waitUntil: 'commit' });
  return (await page.waitForFunction(usableSince, wanted)).jsonValue();
};

/** The page given is signed in. */
export const measureSlowStarts = async (page, address, rounds) => {
  const times = { first: [], stored: [] };
  for (let round = 0; round < rounds; round += 1) {
    // A new context shares no storage with the signed-in page, which makes every round a first
    // visit.
    const context = await page.context().browser().newContext({ viewport: page.viewportSize() });
    const newcomer = await context.newPage();
    await slowDown(newcomer);
    times.first.push(await start(newcomer, address, 'Existing user'));
    await context.close();
  }
  const restore = await slowDown(page);
  for (let round = 0; round < rounds; round += 1) {
    times.stored.push(await start(page, address, HOME));
    await page.waitForTimeout(2500);
  }
  await restore();
  return `slow phone: first visit            ${Math.round(median(times.first))} ms
slow phone: start with stored data ${Math.round(median(times.stored))} ms`;
};
