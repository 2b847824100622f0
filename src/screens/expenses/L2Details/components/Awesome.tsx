/*
 * Closes the flow when no category lacks a detail. It decides nothing itself: the button's title
 * and action and the way back come from the caller, which knows how the flow was entered.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';

type Props = { buttonTitle?: string; onDone: () => void; onBackPress: () => void };

/**
 * An absent title falls back to 'Home', in step with the caller, which goes home when no `onDone`
 * is given.
 */
export const Awesome = ({ buttonTitle = 'Home', onDone, onBackPress }: Props) => {
  useEffect(() => {
    logInfoEvent({ short_desc: '', screen: 'L2_details_completed' });
  }, []);
  // The arrow around `onDone` keeps the press event from reaching a callback that takes no
  // arguments.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={onBackPress}
      containerStyle={awesomeStyles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={buttonTitle}
      primaryButtonOnPress={() => onDone()}
    >
      <Icon type="TICK_FILLED" size="M" color={themeColor.velmorGreen} />
      <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
        Awesome!
      </Text>
      <Text center color={themeColor.silver}>
        All additional information has been added.
      </Text>
    </VelmorScreen>
  );
};

const awesomeStyles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 12 },
});
