/*
 * Shows a row of sliding cards, one for each section that getShowSectionCard still asks for. The
 * list is worked out from the profile, its rules, the year and the deducted things, so a card
 * disappears once its section no longer needs it. Whether any cards are left is passed to
 * useCompletionRecord, and with none left nothing is drawn. A press is logged and opens the
 * section's editor.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { NumberedDots } from '@/kit/NumberedDots';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { SlideRow } from '@/kit/SnapCarousel';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { CompletePossibleCard } from '@/shared/CompletePossibleCard';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';
import { logClickTaxProfileActionCard } from '@/taxProfile/editEvents';
import { SECTION_COLOR } from '@/taxProfile/editorTexts';
import { getShowSectionCard } from '@/taxProfile/sectionCard';
import { getDeductedThings } from '@/taxProfile/yearFacts';
import { PREVIEW_CARDS } from '../data/previewCards';
import { TAX_PROFILE_SECTION_ROUTE_MAP } from '../data/sectionRoutes';
import type { TaxProfileScreens } from '../flow';
import { useCompletionRecord } from '../hooks/useCompletionRecord';

type Props = {
  taxProfile: TaxProfileAnswerMap;
  taxProfileRules: Readonly<Record<string, unknown>>;
  disabled: boolean;
};

/**
 * Padding on both sides of a slide when there are several, so neighbours stand 8 apart. The row's
 * edge is reduced by the same 4, which keeps the first card in line with the screen's margin.
 */
const HALF_GAP = 4;
const TWO_LINES = { numberOfLines: 2, type: 'S' } as const;

/** Invites to complete the sections that lack an answer. */
export const TaxProfilePreviewCards = ({ taxProfile, taxProfileRules, disabled }: Props) => {
  const navigation = useAppNavigation<TaxProfileScreens>();
  const { width } = useWindowDimensions();
  const appYear = useSelector((state) => state.appYear);
  // Holds the last settled slide and may point past the end once the list shrinks. With 2 chosen
  // and two cards left, the index used below is min(2, 1) = 1.
  const [chosen, setChosen] = useState(0);
  const deducted = useSelector((state) => getDeductedThings(state, state.appYear));
  // Filtering keeps the order of PREVIEW_CARDS.
  const cards = useMemo(
    () =>
      PREVIEW_CARDS.filter(({ section }) =>
        getShowSectionCard(taxProfile, taxProfileRules, section, { appYear, deducted }),
      ),
    [taxProfile, taxProfileRules, appYear, deducted],
  );
  // Has to come before the early return: hooks must run in the same order at each render, and an
  // empty list is the very case it is told about.
  useCompletionRecord(cards.length === 0);
  if (cards.length === 0) return null;

  // The last card may just have been completed.
  const index = Math.min(chosen, cards.length - 1);
  // A single card fills the width between the margins. With several, a slide is 40 narrower than
  // the window, 350 of 390 for instance, so part of the next one shows.
  const isSingle = cards.length === 1;
  return (
    <View style={[styles.block, disabled && styles.disabled]}>
      <SlideRow
        items={cards}
        keyOf={({ section }) => section}
        slideWidth={isSingle ? width - 2 * MARGIN_SIDE : width - 40}
        alignment="start"
        edge={MARGIN_SIDE - HALF_GAP}
        index={index}
        onSettle={setChosen}
        renderItem={({ section, title, subTitle, picture }) => (
          <View style={isSingle ? styles.slide : [styles.slide, styles.besideOthers]}>
            <CompletePossibleCard
              title={title}
              titleTextProps={TWO_LINES}
              subTitle={subTitle}
              subTitleTextProps={TWO_LINES}
              iconSource={assetIndex[picture]}
              containerStyle={[styles.card, { backgroundColor: SECTION_COLOR[section] }]}
              disabled={disabled}
              onPress={() => {
                logClickTaxProfileActionCard(section);
                // Unlike Edit on the section cards, this passes no taxProfileFlow.
                navigation.navigate(TAX_PROFILE_SECTION_ROUTE_MAP[section]);
              }}
            />
          </View>
        )}
      />
      <NumberedDots activeDotIndex={index} dotsLength={cards.length} containerStyle={styles.dots} />
    </View>
  );
};

/**
 * The negative margin lets the slides run to the edges of the screen.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: -MARGIN_SIDE, marginBottom: 24 },
  disabled: { opacity: 0.3 },
  slide: { flex: 1 },
  besideOthers: { paddingHorizontal: HALF_GAP },
  card: { flexGrow: 1, gap: 8, paddingHorizontal: 12 },
  dots: { marginTop: 12 },
});
