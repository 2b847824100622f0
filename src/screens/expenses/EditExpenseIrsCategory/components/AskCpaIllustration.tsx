/*
 * Draws a card that unfolds above the category list and leads to a question for a CPA. Mounting
 * starts the unfolding, and a press on the card mounts the question dialog beside it. The dialog
 * gets the expenses, a default question and the callback that carries the asked question back to
 * the picker.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { TransactionId, TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { type AskedQuestion, CPAQuestion } from '@/shared/CPAQuestion';

/**
 * Serves as the card's fixed height, the row's final height and the divisor of the scale, so the
 * three stay in step.
 */
export const ASK_CPA_HEIGHT = 72;
const GROWS_IN_MS = 350;

const { AskCPAHollowIcon } = assetIndex;

const getQuestion = ({ merchant_name }: TransactionRecord) =>
  `Which IRS category should I select for ${merchant_name}?`;

type Props = {
  expenseIds: TransactionId[];
  /**
   * The picker passes its own goBack here, so the question's fields are merged into the result
   * that its opener receives.
   */
  continueCPAAction: (question: AskedQuestion) => void;
  screen: string;
};

/** The way out for a user who cannot tell the category. */
export const AskCpaIllustration = ({ expenseIds, continueCPAAction, screen }: Props) => {
  const [isAsking, setIsAsking] = useState(false);
  const height = useSharedValue(0);
  // The shared value keeps its identity between renders, so the card grows once per mount and not
  // again when the dialog opens.
  useEffect(() => {
    height.value = withTiming(ASK_CPA_HEIGHT, { duration: GROWS_IN_MS });
  }, [height]);
  // Height and scale come from one value: at 36 of 72 the row is half as high and its content is
  // drawn at scale 0.5.
  const growing = useAnimatedStyle(() => ({
    height: height.value,
    transform: [{ scaleY: height.value / ASK_CPA_HEIGHT }],
  }));
  return (
    <>
      <Animated.View style={[askStyles.row, growing]}>
        <Touchable
          accessibilityLabel="Unsure of the right category?"
          onPress={() => setIsAsking(true)}
          style={askStyles.card}
        >
          <AskCPAHollowIcon width={40} height={40} />
          <View style={askStyles.text}>
            <Text type="BASE">Unsure of the right category?</Text>
          </View>
          <Icon type={Icon.TYPE.CHEVRON_RIGHT} color={themeColor.white} />
        </Touchable>
      </Animated.View>
      {isAsking ? (
        <CPAQuestion
          expenseIds={expenseIds}
          continueCPAAction={continueCPAAction}
          close={() => setIsAsking(false)}
          getDefaultQueryText={getQuestion}
          screen={screen}
        />
      ) : null}
    </>
  );
};

const askStyles = StyleSheet.create({
  row: { marginTop: 24, overflow: 'hidden' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ASK_CPA_HEIGHT,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  text: { flex: 1 },
});
