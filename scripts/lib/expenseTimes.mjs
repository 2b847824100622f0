// The Expenses tab with thousands of rows: opening, searching, scrolling and deciding.
import { countRedrawn, median, timed, watchRedrawing } from './pageTimes.mjs';

/**
 * Together these scroll 200 times 400, that is 80,000 pixels.
 */
const FRAMES = 200;
const PIXELS_A_FRAME = 400;
/** The tab is prepared while nothing else is to do. */
const PREPARED_AFTER = 7000;

/** Inside the page: rows, each with its day, stand in a list that can be used. */
const hasRows = () =>
  [...document.querySelectorAll('button')].some(
    (button) =>
      /(day|, 20\d\d)\s*\$[\d,]+\.\d\d/.test(button.innerText) &&
      button.offsetHeight > 0 &&
      !button.closest('[inert]'),
  );
/**
 * The text before the press is kept in window.before by `timed`. A changed text alone is not
 * enough here: the count beside "Select all" and at least one amount must stand there too, so an
 * empty page in between does not end the measurement.
 */
const hasNewRows = () =>
  /Select all \(\d+\)/.test(document.body.innerText) &&
  /\$[\d,]+\.\d\d/.test(document.body.innerText) &&
  document.body.innerText !== window.before;
const hasChanged = () => document.body.innerText !== window.before;
/**
 * Compares the first usable row with window.row, which has to be set before the press. `timed`
 * sends these checks into the page as text, so they can use nothing from this module; that is why
 * isRow is defined inside.
 */
const hasFirstRowChanged = () => {
  const isRow = (button) => /\$[\d,]+\.\d\d/.test(button.innerText) && !button.closest('[inert]');
  return [...document.querySelectorAll('button')].find(isRow).innerText !== window.row;
};

/** Inside the page: a wheel that never rests, and looks for places without a row. */
const scroll = async ([frames, pixels]) => {
  // The list is recognised by its size and style: the first element in main that scrolls and has
  // more than 20,000 pixels of content. With too few rows nothing is found, and the next step
  // throws.
  const list = [...document.querySelectorAll('main *')].find(
    (element) =>
      element.scrollHeight > 20_000 && /auto|scroll/.test(getComputedStyle(element).overflowY),
  );
  const { x, y, height } = list.getBoundingClientRect();
  // Looks 120 pixels from the list's left edge, at a fraction of its height. No button there, or
  // one without text, is a gap.
  const isBlank = (part) =>
    !document.elementFromPoint(x + 120, y + height * part)?.closest('button')?.innerText;
  const times = [];
  let blank = 0;
  let last = performance.now();
  for (let frame = 0; frame < frames; frame += 1) {
    list.scrollTop += pixels;
    // Waits for the next frame, so each time is the distance between two frames: about 16.7 ms on
    // a screen with 60 a second.
    await new Promise(requestAnimationFrame);
    const now = performance.now();
    times.push(now - last);
    last = now;
    // A frame counts once, however many of its five places are blank.
    if ([0.1, 0.3, 0.5, 0.7, 0.9].some(isBlank)) blank += 1;
  }
  list.scrollTop = 0;
  return { times, blank };
};

/**
 * Needs at least one round, as the median of no values is undefined. Each round starts with a
 * reload, which also clears away the filter that the round before left open; after the last round
 * the Cancel below the loop does that.
 */
export const measureExpenses = async (page, rounds) => {
  const button = (name) => page.getByRole('button', { name, exact: true });
  const chip = (name) => page.getByRole('checkbox', { name, exact: true });
  const field = page.getByRole('textbox', { name: 'Merchant or category' });
  const times = { tab: [], chip: [], letter: [], suggestion: [], decision: [], redrawn: [] };
  const press = (target, isDone) => timed(page, 'click', () => target.click(), isDone);

  for (let round = 0; round < rounds; round += 1) {
    await page.reload();
    await page.waitForTimeout(PREPARED_AFTER);
    times.tab.push(await press(page.getByRole('tab', { name: 'Expenses' }), hasRows));
    await page.waitForTimeout(800);
    times.chip.push(await press(chip('Possible'), hasNewRows));
    await page.waitForTimeout(600);
    await button('Cancel').click();
    await field.click();
    await page.waitForTimeout(600);
    times.letter.push(await timed(page, 'keydown', () => page.keyboard.press('h'), hasChanged));
    await page.waitForTimeout(200);
    const suggestion = page.getByRole('button', { name: /Merchant$/ }).first();
    times.suggestion.push(await press(suggestion, hasNewRows));
    await page.waitForTimeout(600);
    await button('Cancel').click();
    await page.waitForTimeout(600);

    // A rejected deduction loses its category, which stands in the row.
    await chip('Deduction').click();
    await page.waitForTimeout(600);
    // The text is read before the drag, because hasFirstRowChanged needs the row as it was before
    // the decision.
    const row = page.getByRole('button', { name: /\$[\d,]+\.\d\d/ }).first();
    const text = await row.innerText();
    const { x, y, width } = await row.boundingBox();
    // Drags the row 150 pixels to the left in six steps; the Reject button is pressed afterwards.
    await page.mouse.move(x + width / 2, y + 30);
    await page.mouse.down();
    await page.mouse.move(x + width / 2 - 150, y + 30, { steps: 6 });
    await page.mouse.up();
    await page.waitForTimeout(600);
    await page.evaluate((before) => {
      window.row = before;
    }, text);
    // Starts only after the drag has settled, so that the drag's own changes are not counted as
    // part of the decision.
    await watchRedrawing(page);
    times.decision.push(await press(button('Reject'), hasFirstRowChanged));
    await page.waitForTimeout(200);
    times.redrawn.push(await countRedrawn(page));
  }

  await page.waitForTimeout(600);
  await button('Cancel').click();
  await page.waitForTimeout(1000);
  const frames = await page.evaluate(scroll, [FRAMES, PIXELS_A_FRAME]);
  // 25 ms is one and a half frames at 60 a second: a time above it means that a frame was missed.
  const late = frames.times.filter((time) => time > 25).length;
  return `expenses: tab to the first rows       ${Math.round(median(times.tab))} ms
expenses: chip to its result          ${Math.round(median(times.chip))} ms
expenses: letter to its suggestions   ${Math.round(median(times.letter))} ms
expenses: suggestion to its result    ${Math.round(median(times.suggestion))} ms
expenses: decision to the changed row ${Math.round(median(times.decision))} ms, ${median(times.redrawn)} elements redrawn
expenses: frames of a fast scroll     ${Math.round(median(frames.times))} ms, ${late} of ${FRAMES} late, ${frames.blank} with a gap`;
};
