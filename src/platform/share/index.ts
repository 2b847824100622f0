import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { isIOS } from '../device';

/** What became of a text, in the words of the platform. */
export type ShareResult = { action: string; activityType?: string | null };

export type FileShareResult = 'shared' | 'dismissed';

/** Opens the share sheet and settles when it closes. */
export const shareText = (message: string): Promise<ShareResult> => Share.share({ message });

/**
 * The same for one file. `title` stands on the sheet where the system shows one. Android doesn't tell
 * whether anything was chosen.
 */
export const shareFile = async (
  address: string,
  { title }: { title: string },
): Promise<FileShareResult> => {
  if (isIOS) {
    const { action } = await Share.share({ url: address });
    return action === Share.dismissedAction ? 'dismissed' : 'shared';
  }
  await shareAsync(address, { dialogTitle: title });
  return 'shared';
};
