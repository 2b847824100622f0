const BUTTONS = 'button, a, [role=button], [role=link], [role=radio], [role=checkbox]';
const MOST_WITHIN_A_CLICK = 10;

/**
 * The error that appears when a field is left can push a button away from under the mouse before the
 * click on it is done. Browsers then click what came into its place, or nothing; here the button
 * gets its click all the same. Returns how to end that.
 */
export const followMovedButtons = (): (() => void) => {
  let pressed: { button: HTMLElement; top: number; x: number; y: number } | undefined;

  const remember = ({ target, x, y }: PointerEvent) => {
    const button = target instanceof Element ? target.closest<HTMLElement>(BUTTONS) : null;
    pressed = button ? { button, top: button.getBoundingClientRect().top, x, y } : undefined;
  };
  const redirect = (event: MouseEvent) => {
    const isByKeyboard = event.detail === 0;
    if (!pressed || isByKeyboard) return;
    const { button, top, x, y } = pressed;
    pressed = undefined;
    const isDrag = Math.hypot(event.x - x, event.y - y) > MOST_WITHIN_A_CLICK;
    const hasMoved = button.isConnected && button.getBoundingClientRect().top !== top;
    if (isDrag || !hasMoved || button.contains(event.target as Node)) return;
    event.stopImmediatePropagation();
    event.preventDefault();
    button.click();
  };

  window.addEventListener('pointerdown', remember, true);
  window.addEventListener('click', redirect, true);
  return () => {
    window.removeEventListener('pointerdown', remember, true);
    window.removeEventListener('click', redirect, true);
  };
};
