import { exitApp } from '../hardwareBack';

/**
 * An iPhone closes no app, and Android may keep the process for later: `startAnew` leads either to
 * the first screen.
 */
export const closeApp = (startAnew: () => void) => {
  exitApp();
  startAnew();
};
