import { route } from '@/kit/navigation/route';

/** Tells whether the person closed the share sheet without choosing anybody. */
export type OnShared = (result: { isShareDismissed: boolean }) => void;

/** Opens the share sheet with a picture file, and settles when it closes. */
export type ShareStory = (address: string, onShared: OnShared) => Promise<void>;

export type StoryCameraParams = {
  onPressShareHandler: ShareStory;
  /** The story's figure with its sign, as in "$120" or "35%". */
  deduction: string;
  shouldShowPercentage: boolean;
  categoryPhrase: string;
  category: string;
  merchantName: string;
  /** The story's number, from 1. */
  index: number;
};

/** Where the stories end. Links bring parameters along, so `data/exit.ts` looks at what arrived. */
type EntryPoint = { entryPoint?: string } | undefined;

export const routes = {
  'SharableStories.IntroLanding': route<EntryPoint>({ screenView: 'SharableStories.IntroLanding' }),
  'SharableStories.StoriesList': route<EntryPoint>({ screenView: 'SharableStories.StoriesList' }),
  'SharableStories.StoryCameraView': route<StoryCameraParams>({
    screenView: 'SharableStories.StoryCameraView',
  }),
  'SharableStories.SharableStoryNotificationRedirect': route({
    screenView: 'SharableStories.SharableStoryNotificationRedirect',
  }),
};

export const load = () => import('./screens');
