/**
 * Vibrates for 10 milliseconds where the browser can, and otherwise does nothing.
 */
export const vibrateLightly = () => void navigator.vibrate?.(10);
