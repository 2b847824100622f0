/*
 * Shares a picture file and reports whether the sheet was dismissed. If sharing fails, the error
 * is logged, onShared is not called and the promise still resolves.
 */
import { shareFile } from '@/platform/share';
import { logDebugEvent } from '@/services/analytics/events';
import type { ShareStory } from '../routes';

export const shareStory: ShareStory = async (address, onShared) => {
  try {
    const outcome = await shareFile(address, { title: 'Share file' });
    onShared({ isShareDismissed: outcome === 'dismissed' });
  } catch (error) {
    logDebugEvent({ short_desc: 'ShareStory', extraParams: { error: JSON.stringify(error) } });
  }
};
