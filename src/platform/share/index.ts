import { Share } from 'react-native';

/** What became of a text, in the words of the platform. */
export type ShareResult = { action: string; activityType?: string | null };

/** Opens the share sheet and settles when it closes. */
export const shareText = (message: string): Promise<ShareResult> => Share.share({ message });
