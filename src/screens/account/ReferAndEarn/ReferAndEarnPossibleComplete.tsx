/*
 * Offers the invitation between a finished review and the next step. On mount it asks
 * useReviewCompleteFlow for that step, and a loading overlay covers the screen until the answer is
 * in. From then on there are three ways on: the primary button opens the invite screen, the
 * secondary one follows the fetched step, and Skip goes home. The texts and the analytics of the
 * primary button share one place name.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { usePictureHeight } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { tappableArea } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { isSmallDevice } from '@/platform/device/layout';
import { logClickEvent } from '@/services/analytics/events';
import {
  GiftIconWithGlow,
  getReferEarnCopies,
  logReferEarnInterventionClick,
  REFER_AND_EARN_FLOWS,
} from '@/shared/ReferAndEarn';
import { useReviewCompleteFlow } from '@/shared/ReviewCompleteFlow';

/**
 * Used both to pick the copy and to log the press, so the two cannot drift apart.
 */
const PLACE = REFER_AND_EARN_FLOWS.POST_POSSIBLE_COMPLETE;

/** May follow the review of expenses, before whatever comes next. */
export const ReferAndEarnPossibleComplete = ({
  navigation,
}: ScreenProps<'ReferAndEarnPossibleComplete'>) => {
  // One hook instance supplies the request, its loading state, the title of the secondary button
  // and the action behind it, so what the button says and where it leads come from the same
  // source.
  const { fetchFlow, navigate, loading, buttonCopy } = useReviewCompleteFlow();
  const iconHeight = usePictureHeight(159, 450);
  // The ref keeps the function of the first render. That lets the effect go without dependencies
  // and run once on mount; with fetchFlow as a dependency, a new function identity would send the
  // request again.
  const fetchOnce = useRef(fetchFlow);
  useEffect(() => void fetchOnce.current(), []);
  const { h1, h2, cta } = getReferEarnCopies(PLACE);

  const skip = () => {
    logClickEvent({
      short_desc: 'ReviewCompleteSkipClicked',
      type: CLICK_EVENT_TYPE.TEXT,
      text: 'Skip',
    });
    goBackToHome(navigation);
  };
  // The invite screen is opened on top, so Back from there returns here, where Skip and the next
  // step are still on offer.
  const invite = () => {
    logReferEarnInterventionClick(PLACE);
    navigation.navigate('ReferAndEarnInvite');
  };

  return (
    <VelmorScreen
      screen="ReferAndEarnPossibleComplete"
      withBack
      withoutLogo
      rightCta={
        <Touchable hitSlop={tappableArea.imgIcon} onPress={skip} style={styles.skip}>
          <Text>Skip</Text>
        </Touchable>
      }
      overlayProps={{ isVisible: loading, overlayType: OVERLAY_TYPE.LOADING }}
      scrollableChildren
      buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
      primaryButtonTitle={cta?.value}
      primaryButtonOnPress={invite}
      secondaryButtonTitle={buttonCopy}
      secondaryButtonOnPress={navigate}
    >
      <View style={styles.content}>
        <GiftIconWithGlow iconWidth={174} iconHeight={iconHeight} glowType="GLOW_2" />
        <View style={styles.texts}>
          <View accessibilityRole="header">
            <TextDecorator {...h1} />
          </View>
          <TextDecorator {...h2} />
        </View>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  skip: { marginRight: 16 },
  content: {
    gap: isSmallDevice ? 40 : 64,
    paddingTop: isSmallDevice ? 8 : 64,
    paddingBottom: 24,
  },
  texts: { gap: 12 },
});
