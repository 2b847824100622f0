import { createId } from '@/constants/helpers/ids';
import { createQueues } from './queues';

/** A phone shows the app only once. */
export const restartOtherTabs = () => {};
export const keepOtherTabsWaiting = (_change: Promise<unknown>) => {};

/** Another one at each start of the app. */
export const tabId = createId();
export const isTabOpen = async (id: string): Promise<boolean | undefined> => id === tabId;

/** Tasks of one name run one after the other, whichever tab they come from. */
export const inTurnOfTabs = createQueues();
