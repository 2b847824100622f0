/*
 * Gives the closing screens one layout: a picture, the caller's text below it and a single "Done"
 * button. The arrow and the button have separate callbacks, because a caller may lead them to
 * different places, as `SetReminderScreen` does, or pass the same function twice.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { VelmorScreen } from '@/kit/VelmorScreen';

type Props = { onBack: () => void; onDone: () => void; children: ReactNode };

/** Says that something is done, under a thumb that points up. */
export const Confirmation = ({ onBack, onDone, children }: Props) => (
  <VelmorScreen
    withBack
    withoutLogo
    onBackPress={onBack}
    containerStyle={styles.content}
    buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
    primaryButtonTitle="Done"
    primaryButtonOnPress={onDone}
  >
    <Image
      source={assetIndex.thumbsUpShine}
      accessible={false}
      resizeMode="contain"
      style={styles.picture}
    />
    {children}
  </VelmorScreen>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 80, height: 100 },
});
