/*
 * Shows a section with a row of small recommendation cards or, when there are none, a card that
 * stands in for them. The counts from useTaxRecommendations and the amount still to be reviewed go
 * into getCurrentCard, whose answer decides between the row, the invitation to classify expenses,
 * the note that there is nothing new, and no output at all. Presses lead on through the navigation
 * prop.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { CompletePossibleCard } from '@/shared/CompletePossibleCard';
import { RECOMMENDATION_BUCKETS } from '@/store/slices/transactionsData';
import { CURRENT_CARD_TYPE, getCurrentCard } from './currentCard';
import { NoTaxRecommendations } from './NoTaxRecommendations';
import { TaxRecommendationPreviewCarousel } from './TaxRecommendationPreviewCarousel';
import { useTaxRecommendations } from './useTaxRecommendations';

type Props = {
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Dollars of the expenses still to be reviewed. */
  totalPossibleAmount: number;
  /** Above the cards. */
  title?: string;
  shouldHideIfEmpty?: boolean;
};

const SHORT_DESC = 'RecommendationCards';
const { TAX_RECOMMENDATIONS_PREVIEW, COMPLETE_POSSIBLE } = CURRENT_CARD_TYPE;

/**
 * Logs once, on mounting, that the cards were there on the summary screen. The state keeps the
 * route name's verdict from the first render, and the empty dependency list keeps the effect from
 * running again, so recommendations that arrive later do not trigger it.
 */
const useSeenEvent = (hasRecommendations: boolean) => {
  const { name } = useRoute();
  const [isInSummary] = useState(name === APP_ROUTE_NAMES.DeductionSummary.DeductionSummary);
  const logOpening = useEffectEvent(() => {
    if (isInSummary && hasRecommendations) logInfoEvent({ short_desc: SHORT_DESC });
  });
  useEffect(() => logOpening(), []);
};

/** The recommendations in small, each of which leads to its own place among them. */
export const TaxRecommendationPreview = (props: Props) => {
  const { navigation, totalPossibleAmount, title, shouldHideIfEmpty = false } = props;
  const { recommendationsToShow, blackListedRecommendationsCount } = useTaxRecommendations(
    RECOMMENDATION_BUCKETS.NORMAL,
  );
  const count = recommendationsToShow.length;
  // This hook has to stay above the early return below, since hooks must run in the same order on
  // each render.
  useSeenEvent(count > 0);
  const card = getCurrentCard({
    recommendations: count,
    totalPossibleAmount,
    blacklisted: blackListedRecommendationsCount,
  });
  // With no recommendations and 250 dollars to review the card would be COMPLETE_POSSIBLE, yet
  // shouldHideIfEmpty still leaves the section out.
  if (card === null || (shouldHideIfEmpty && count === 0)) return null;

  // firstItem is the zero-based position in recommendationsToShow, not the id; pressing the second
  // card sends 1.
  const open = (firstItem: number) => {
    logClickEvent({ short_desc: SHORT_DESC });
    navigation.navigate('RecommendationEngine', { firstItem });
  };
  // The count as key remounts the carousel whenever the number of cards changes. Without it, a
  // user on the second of two cards would keep the active index 1 after one was removed, although
  // just index 0 is left.
  if (card === TAX_RECOMMENDATIONS_PREVIEW)
    return (
      <View style={styles.section}>
        {title ? (
          <Text
            type="S"
            accessibilityRole="header"
            level={2}
            fontWeight="SemiBold"
            style={styles.title}
          >
            {title}
          </Text>
        ) : null}
        <TaxRecommendationPreviewCarousel
          key={count}
          data={recommendationsToShow}
          onPressCard={open}
        />
      </View>
    );
  return (
    <View style={styles.section}>
      {card === COMPLETE_POSSIBLE ? (
        <CompletePossibleCard
          iconSource={assetIndex.taxIncome}
          title="Classify your expenses & get tax recommendations"
          titleTextProps={{ numberOfLines: 2 }}
          containerStyle={styles.classify}
          onPress={() => navigation.navigate('PossibleCards')}
        />
      ) : (
        <NoTaxRecommendations />
      )}
    </View>
  );
};

/**
 * The window width is read once, when the module loads.
 */
const styles = StyleSheet.create({
  section: { width: '100%' },
  title: { marginTop: 32, marginBottom: 12, marginHorizontal: MARGIN_SIDE },
  classify: { alignSelf: 'center', width: Dimensions.get('window').width - 2 * MARGIN_SIDE },
});
