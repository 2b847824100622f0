import type { Page } from '@playwright/test';
import { expect } from '../fixtures';
import { waitForTaps } from './taps';

type Point = { x: number; y: number };
type SeenCard = { text: string; buttons: Record<string, Point> };

/** In the middle of the cards, of expenses as well as of deposits. */
const ON_THE_CARDS: Point = { x: 195, y: 430 };

/**
 * The card that is painted last at this point. Roles and `elementFromPoint` look through one that is
 * out of reach; a person does not.
 */
const paintedCard = (page: Page) =>
  page.evaluate(({ x, y }): SeenCard | undefined => {
    if (document.querySelector('[role=dialog]')) return;
    const outOfReach = [...document.querySelectorAll<HTMLElement>('[inert]')];
    const style = document.createElement('style');
    style.textContent = '* { pointer-events: auto !important }';
    document.head.append(style);
    for (const element of outOfReach) element.inert = false;
    const painted = document.elementsFromPoint(x, y);
    for (const element of outOfReach) element.inert = true;
    style.remove();

    const nameOf = (button: Element) => button.ariaLabel ?? button.textContent;
    const buttonsOf = (parent: Element) => [...parent.querySelectorAll('button, [role=radio]')];
    const cardAround = (element: Element | null): Element | undefined => {
      if (!element || element.clientWidth === innerWidth) return;
      const isCard = element.querySelector('h1, h2, h3, [role=heading]');
      return isCard ? element : cardAround(element.parentElement);
    };
    const card = painted.map(cardAround).find((found) => found !== undefined);
    if (!card) return;
    const buttons = buttonsOf(card).map((button) => {
      const { left, top, width, height } = button.getBoundingClientRect();
      return [nameOf(button), { x: left + width / 2, y: top + height / 2 }] as const;
    });
    return { text: card.textContent, buttons: Object.fromEntries(buttons) };
  }, ON_THE_CARDS);

/** The card that a person sees, once it lies still. */
export const seenCard = async (page: Page) => {
  let seen: SeenCard | undefined;
  await expect(async () => {
    await waitForTaps(page);
    const before = await paintedCard(page);
    await page.waitForTimeout(150);
    seen = await paintedCard(page);
    expect(seen).toBeDefined();
    expect(seen).toEqual(before);
  }).toPass();
  return seen as SeenCard;
};

/** Presses where the card that is seen has this button, whatever lies there. */
export const pressOnCard = async (page: Page, button: string) => {
  const { text, buttons } = await seenCard(page);
  expect(Object.keys(buttons)).toContain(button);
  await page.mouse.click(buttons[button].x, buttons[button].y);
  return text;
};

/** Drags the card that is seen by the mouse, from above its buttons. */
export const swipeCard = async (page: Page, { x = 0, y = 0 }: Partial<Point>) => {
  const { text } = await seenCard(page);
  const from = { x: ON_THE_CARDS.x, y: ON_THE_CARDS.y - 90 };
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.mouse.move(from.x + x, from.y + y, { steps: 8 });
  await page.mouse.up();
  return text;
};
