export const vibrateLightly = () => void navigator.vibrate?.(10);
export const vibrateForSuccess = () => void navigator.vibrate?.([15, 60, 25]);
