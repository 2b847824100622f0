import type { View } from 'react-native';

type Target = View | null;

const elementOf = (view: Target) => view as unknown as HTMLElement | null;

/** What is inert can be neither pressed nor focused nor read out. */
export const setInert = (view: Target, isInert: boolean) => {
  const element = elementOf(view);
  if (element) element.inert = isInert;
};

const HEADINGS = 'h1, h2, h3';

const focusByScript = (element: HTMLElement) => {
  if (element.tabIndex < 0) {
    element.tabIndex = -1;
    // Nothing to be pressed: the ring would say otherwise.
    element.style.outline = 'none';
  }
  // What slides in would be scrolled into view at once.
  element.focus({ preventScroll: true });
};

/** Whether the focus stands on something that can still be used. */
const isFocusHeld = () => {
  const { activeElement } = document;
  return (
    activeElement !== null && activeElement !== document.body && !activeElement.closest('[inert]')
  );
};

const isShown = (element?: HTMLElement) =>
  element !== undefined &&
  element.offsetParent !== null &&
  !element.closest('[inert], [aria-hidden="true"]');

/**
 * Puts the focus on a view that has a name, or else on its heading. Returns what gives the focus
 * back, unless it has moved on by itself.
 */
export const takeFocus = (view: Target, onHeading = false) => {
  const element = elementOf(view);
  const before = document.activeElement;
  // A view that fades away hands what it holds, and with it the focus, to a copy of itself.
  let lastInside: EventTarget | null = null;
  const noteFocus = ({ target }: FocusEvent) => {
    lastInside = target;
  };
  element?.addEventListener('focusin', noteFocus);
  if (element && !element.contains(before)) {
    const headings = onHeading ? [...element.querySelectorAll<HTMLElement>(HEADINGS)] : [];
    focusByScript(headings.find(isShown) ?? element);
  }
  return () => {
    element?.removeEventListener('focusin', noteFocus);
    const isOurs = !isFocusHeld() || document.activeElement === lastInside;
    if (isOurs && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
};

const LOOK_EVERY_MS = 100;
const PATIENCE = 50;
const lastFocused = new WeakMap<HTMLElement, HTMLElement>();

let followingPress: ReturnType<typeof setInterval> | undefined;

/**
 * Puts the focus on the heading of a new screen, as soon as there is one and nothing covers it, and
 * unless something has the focus already. Who comes back finds it where it was. Returns what is to
 * be called when the screen is left.
 */
export const focusHeading = (view: Target) => {
  const region = elementOf(view);
  if (!region) return () => {};
  clearInterval(followingPress);
  let looks = 0;
  const look = () => {
    if (region.closest('[inert]')) return;
    looks += 1;
    const headings = [...region.querySelectorAll<HTMLElement>(HEADINGS)];
    const target = [lastFocused.get(region), ...headings].find(isShown);
    // A page that has just been opened begins at its top.
    const isNewPage = !navigator.userActivation?.hasBeenActive;
    if (isFocusHeld() || isNewPage || looks > PATIENCE) clearInterval(timer);
    else if (target) focusByScript(target);
  };
  const timer = setInterval(look, LOOK_EVERY_MS);
  return () => {
    clearInterval(timer);
    const { activeElement } = document;
    if (activeElement instanceof HTMLElement && region.contains(activeElement)) {
      lastFocused.set(region, activeElement);
    }
  };
};

/**
 * When a button goes away after its press, the focus would fall on the page: it passes to the
 * heading of what has come instead. Returns how to end that.
 */
export const keepFocus = (): (() => void) => {
  const follow = () => {
    clearInterval(followingPress);
    if (!isFocusHeld()) return;
    let looks = 0;
    followingPress = setInterval(() => {
      looks += 1;
      const regions = isFocusHeld() ? [] : document.querySelectorAll('main, [role="dialog"]');
      const headings = [...regions]
        .filter((region) => !region.closest('[inert]'))
        .at(-1)
        ?.querySelectorAll<HTMLElement>(HEADINGS);
      const heading = headings && [...headings].find(isShown);
      if (heading) focusByScript(heading);
      // What still fades in cannot take it.
      const isPassed = heading !== undefined && document.activeElement === heading;
      if (isPassed || looks > PATIENCE) clearInterval(followingPress);
    }, LOOK_EVERY_MS);
  };
  // A key may press without a click.
  const followKey = ({ key }: KeyboardEvent) => {
    if (key === 'Enter' || key === ' ') follow();
  };
  document.addEventListener('click', follow, true);
  document.addEventListener('keydown', followKey, true);
  return () => {
    clearInterval(followingPress);
    document.removeEventListener('click', follow, true);
    document.removeEventListener('keydown', followKey, true);
  };
};

const namedHere = new WeakSet<HTMLElement>();

const firstText = (element: HTMLElement) => {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode.textContent?.trim();
    if (text) return text;
  }
};

/** Names a dialog that nobody named by its first heading or text. */
export const nameByContent = (view: Target) => {
  const element = elementOf(view);
  if (!element || (element.getAttribute('aria-label') && !namedHere.has(element))) return;
  const labelled = element.querySelector('[aria-label]')?.getAttribute('aria-label');
  const name = element.querySelector(HEADINGS)?.textContent || firstText(element) || labelled;
  if (!name) return;
  element.setAttribute('aria-label', name);
  namedHere.add(element);
};

const FOCUSABLE = 'a[href], button, input, textarea, select, [tabindex="0"]';

/** Arrow keys scroll what has the focus, so a scroller that holds nothing to focus takes it itself. */
export const letKeysScroll = (scroller: unknown) => {
  if (!(scroller instanceof HTMLElement)) return;
  const isLong =
    scroller.scrollHeight > scroller.clientHeight || scroller.scrollWidth > scroller.clientWidth;
  if (isLong && !scroller.querySelector(FOCUSABLE)) scroller.tabIndex = 0;
  else scroller.removeAttribute('tabindex');
};

/**
 * A press on these buttons would take the focus from the field in use, whose check may then disable
 * the button under the finger. Returns what ends that.
 */
export const leaveFieldInUse = (buttons: Target) => {
  const element = elementOf(buttons);
  const press = (event: MouseEvent) => {
    if (document.activeElement?.matches('input, textarea')) event.preventDefault();
  };
  element?.addEventListener('mousedown', press);
  return () => element?.removeEventListener('mousedown', press);
};
