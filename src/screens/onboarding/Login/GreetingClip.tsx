/*
 * Centres the welcome-back video, in a box of 80 by 80, above whatever children it is given. It
 * keeps no state: the parent follows the clip through `onEnd` and `onProgress`, which go straight
 * on to Video.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { videoIndex } from '@/assets/videos';
import { themeColor } from '@/kit/theme';
import { Video } from '../Welcome/Video';

/**
 * Picked from Video's own props, so the two callbacks keep the same types there and here.
 */
type GreetingClipProps = Pick<ComponentProps<typeof Video>, 'onEnd' | 'onProgress'> & {
  children: ReactNode;
};

/** A short waving clip above a greeting. */
export const GreetingClip = ({ children, ...clip }: GreetingClipProps) => (
  <View style={greetingStyles.screen}>
    <View style={greetingStyles.clip}>
      <Video source={videoIndex.welcomeBack} {...clip} />
    </View>
    {children}
  </View>
);

const greetingStyles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: themeColor.defaultBGColor,
  },
  clip: { width: 80, height: 80, marginBottom: 24 },
});
