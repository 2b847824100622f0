import { startActivityAsync } from 'expo-intent-launcher';
import { isAndroid } from '../device';
import { openLink } from '../links';

/** By these iPhones know mail apps: their own, and those of people who have removed it. */
const APPS = ['message:', 'googlegmail:', 'ms-outlook:', 'ymail:'];
/** The mail app stands beside this one, not on top of it. */
const NEW_TASK = 0x10000000;

/** Opens the mail app where it shows the messages that have come. */
export const openInbox = async (): Promise<void> => {
  if (isAndroid) {
    const category = 'android.intent.category.APP_EMAIL';
    await startActivityAsync('android.intent.action.MAIN', { category, flags: NEW_TASK });
    return;
  }
  let failure: unknown;
  for (const app of APPS) {
    try {
      return await openLink(app);
    } catch (error) {
      failure ??= error;
    }
  }
  throw failure;
};
