import { openLink } from '../links';

/** A browser can only ask the mail app for a new message. */
export const openInbox = (): Promise<void> => openLink('mailto:');
