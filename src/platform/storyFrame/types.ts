import type { StyleProp, ViewStyle } from 'react-native';

export type StoryFrameHandle = {
  /** "You saved" becomes "I saved" while a story is shared, and "You saved" again afterwards. */
  speak: (as: 'owner' | 'app') => void;
};

export type StoryFrameProps = {
  /** The whole page. It can run scripts, but reaches neither the app nor other pages. */
  html: string;
  title: string;
  style?: StyleProp<ViewStyle>;
};
