/*
 * The tutorial's opening page, with a picture, a title and two buttons that call the functions
 * passed in. It holds no state, so the owner decides when it is shown and what follows a press.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';

type Props = { startTutorial: () => void; handleSkip: () => void };

/**
 * The "3" in the text is fixed and agrees with FIRST_LESSON in data/lessons.ts; a lesson added or
 * removed there has to be changed here by hand.
 */
export const StartTutorial = ({ startTutorial, handleSkip }: Props) => (
  <VelmorScreen
    withBack
    withoutLogo
    middleTitle="Tutorial"
    buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
    primaryButtonTitle="Start tutorial"
    primaryButtonOnPress={startTutorial}
    tertiaryButtonTitle="Skip"
    tertiaryButtonOnPress={handleSkip}
  >
    <View style={styles.content}>
      <Image source={assetIndex.introCards} resizeMode="contain" style={styles.cards} alt="" />
      <Text fontSize={themefonts.font20} fontWeight="SemiBold" center style={styles.title}>
        Learn how to classify your deposits
      </Text>
      <Text center color={themeColor.silver}>
        In just 3 easy swipe actions
      </Text>
    </View>
  </VelmorScreen>
);

/**
 * The picture may shrink below its height of 180 in a short window, which leaves the texts their
 * room.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  cards: { width: 220, height: 180, flexShrink: 1 },
  title: { width: 250, lineHeight: 28 },
});
