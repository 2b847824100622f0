/*
 * Tells how many recommendations there are to show and what they could save, both read live from
 * the store. The button logs a click and swaps this screen for the list, and the back handler
 * leads home. Each time the screen gains focus, an info event is logged under the same screen name
 * as the click.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { goBackToHome } from '@/constants/helpers/goBackToHome';
import { wholeDollars } from '@/constants/helpers/money';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import { NavBar } from '@/kit/NavBar';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { getRecommendationsToShowSelector } from '@/services/transactions/recommendations';
import { useSelector } from '@/store/useSelector';

const SCREEN = 'RecEnginePossibleFlow';
const VIEW = 'View tax recommendations';

/** Announces new recommendations, and what they could save. */
export const RecommendationEngineEntryPoint = ({
  navigation,
}: ScreenProps<'RecommendationEngineEntryPoint'>) => {
  // Counts the recommendations that are left to show, not a number stored beside them. The
  // selector returns a plain number, so a rebuilt list of the same length gives an equal result.
  const count = useSelector((state) => getRecommendationsToShowSelector(state).length);
  const savings = useSelector(
    ({ transactionsData }) => transactionsData.recommendationsData.total_savings,
  );
  useBackHandler(() => goBackToHome(navigation));
  // The callback must keep its identity: a new function on each render would make the focus effect
  // run again, and log again, while the screen stays focused.
  useFocusEffect(
    useCallback(() => {
      logInfoEvent({ short_desc: 'rec_card_entry_point', screen: SCREEN });
    }, []),
  );
  const view = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: 'rec_card_click', type, text: VIEW, screen: SCREEN });
    // Replaces instead of pushing, so the announcement leaves the stack and is not met again on
    // the way back. The param tells the list to lead home: after [tabs, announcement] the stack is
    // [tabs, list], and back ends at the tabs.
    navigation.replace('RecommendationEngine', { goHomeOnBack: true });
  };
  return (
    <VelmorScreen
      navBarVariant={NavBar.VARIANT.HOME}
      withoutLogo
      containerStyle={styles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={VIEW}
      primaryButtonOnPress={view}
    >
      <Text
        fontWeight="SemiBold"
        fontSize={24}
        center
        accessibilityRole="header"
        style={styles.title}
      >
        {`You have ${count} new tax recommendations`}
      </Text>
      <Image source={assetIndex.badge} accessible={false} style={styles.badge} />
      <Text fontWeight="Light" fontSize={15} color={themeColor.offWhite} center style={styles.text}>
        {`They can save you up to ${wholeDollars(savings)}.`}
      </Text>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  title: { lineHeight: 30 },
  badge: { marginVertical: 24 },
  text: { lineHeight: 22 },
});
