/*
 * Reads the list of stories and its load status without demanding the whole state.
 */
import type { RootState } from '@/store/rootState';

type WithStories = Pick<RootState, 'sharableStories'>;

export const selectSharableStories = ({ sharableStories }: WithStories) => sharableStories.stories;
export const selectSharableStoriesStatus = ({ sharableStories }: WithStories) =>
  sharableStories.status;
