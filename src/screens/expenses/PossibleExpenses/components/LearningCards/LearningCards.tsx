/*
 * Shows picture, name, tip and examples on one scrolling page, with a Next button below that logs
 * the end and then closes. Whether the card has examples is worked out once and steers three
 * things: the entrance animation, the centring of the content and the examples block itself. The
 * animation's styles come from useEntrance, one for each animated block.
 */
import { ScrollView, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { PrimaryButton } from '@/kit/Buttons';
import { ColoredStatusBar } from '@/kit/ColoredStatusBar';
import { themeColor } from '@/kit/theme';
import {
  Examples,
  hasExamples,
  IntroPage,
  type IntroProps,
  LetsLearn,
  Name,
  Picture,
  Tip,
  TopBar,
} from './parts';
import { useEntrance } from './useEntrance';
import { useIntroLogs } from './useIntroLogs';

/** Explains a kind of expense before its first card. */
export const LearningCards = ({ cardDetails, onClose, onBackPress }: IntroProps) => {
  // A single entry in either list is enough.
  const isFull = hasExamples(cardDetails);
  const entrance = useEntrance(isFull);
  const logEnd = useIntroLogs(cardDetails.name);
  // Heading and name sit inside the intro view, so its animated style carries them along on top of
  // their own.
  return (
    <IntroPage>
      <ColoredStatusBar backgroundColor={themeColor.black120} />
      <Animated.View style={entrance.bar}>
        <TopBar title="Tax Tips" onBackPress={onBackPress} />
      </Animated.View>
      <ScrollView
        style={introStyles.scroll}
        contentContainerStyle={[introStyles.content, !isFull && introStyles.centred]}
      >
        <Animated.View style={entrance.intro}>
          <Animated.View style={entrance.heading}>
            <LetsLearn />
          </Animated.View>
          <Picture image={cardDetails.image} />
          <Animated.View style={entrance.name}>
            <Name name={cardDetails.name} />
          </Animated.View>
        </Animated.View>
        <Animated.View style={[!isFull && introStyles.lastTip, entrance.tip]}>
          <Tip text={cardDetails.tax_tip} />
        </Animated.View>
        {isFull ? (
          <Animated.View style={entrance.examples}>
            <Examples cardDetails={cardDetails} />
          </Animated.View>
        ) : null}
      </ScrollView>
      <Animated.View style={[introStyles.button, entrance.button]}>
        <PrimaryButton
          title="Next"
          onPress={() => {
            logEnd();
            onClose();
          }}
        />
      </Animated.View>
    </IntroPage>
  );
};

/**
 * Without examples the content is centred, and the 80 below the tip count as part of it, which
 * lifts the visible part by 40.
 */
const introStyles = StyleSheet.create({
  scroll: { flex: 1, marginBottom: 20 },
  content: { flexGrow: 1, overflow: 'hidden' },
  centred: { justifyContent: 'center' },
  lastTip: { marginBottom: 80 },
  button: { width: '90%', alignSelf: 'center' },
});
