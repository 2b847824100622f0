/*
 * Renders the closing page after a routine was saved or deleted. The outcome picks the body,
 * confetti with a sentence or the picture of a bin, while both share the layout and the Continue
 * button, whose target the caller decides.
 */
import { Image, StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';

type Props = {
  /**
   * isUpdate exists only for congrats, so the check on actionScreenType has to come before it is
   * read.
   */
  outcome:
    | { actionScreenType: 'congrats'; isUpdate: boolean }
    | { actionScreenType: 'deleteSuccess' };
  onContinue: () => void;
};

/**
 * The verb completes the sentence, 'updated' when isUpdate is true and 'created' when it is false.
 * The dollar sign before 3,700 is literal, since only one followed by a brace starts a
 * substitution.
 */
const Congrats = ({ verb }: { verb: string }) => (
  <>
    <Animation source={animationIndex.actionConfetti} loop style={styles.confetti} />
    <Text type="H5" fontWeight="SemiBold" center accessibilityRole="header">
      Congrats
    </Text>
    <TextDecorator
      type="L"
      center
      value={`You have successfully ${verb} your {{$3,700|SemiBold|color|velmorGreen}} saving routine.`}
    />
  </>
);

const Deleted = () => (
  <>
    <Image source={assetIndex.bin} style={styles.bin} />
    <Text type="L" center accessibilityRole="header">
      You have deleted your routine successfully.
    </Text>
  </>
);

/** Confirms that the routine has been saved or deleted. */
export const Outcome = ({ outcome, onContinue }: Props) => (
  <VelmorScreen
    withoutHeader
    buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
    primaryButtonTitle="Continue"
    primaryButtonOnPress={onContinue}
  >
    <View style={styles.content}>
      {outcome.actionScreenType === 'congrats' ? (
        <Congrats verb={outcome.isUpdate ? 'updated' : 'created'} />
      ) : (
        <Deleted />
      )}
    </View>
  </VelmorScreen>
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  confetti: { width: 240, height: 240 },
  bin: { width: 160, height: 160, marginBottom: 8 },
});
