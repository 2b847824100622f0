/*
 * Shows one deduction category: its figures on top and its expenses below, or a hint and a button
 * when it has none. `useCategory` turns the route params into the data that the child views share,
 * while this component keeps only whether the user is selecting. Much hangs on whether the summary
 * is known yet: until then neither the list's controls nor the button for an empty category
 * appear. Clicks are logged here, with the period's view attached, so the list reports its actions
 * upwards.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { SWIPE_ACTIONS } from '@/constants/classification';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { itemizedDeductions } from '@/constants/taxProfileVocabulary';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { ColoredStatusBar } from '@/kit/ColoredStatusBar';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { MARGIN_SIDE, scrollsToEdges, VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { DetailChips } from '@/shared/DetailChips';
import { type DeductionSource, VIEW_MORTGAGES } from '@/shared/PersonalDeduction';
import type { ListAction } from '@/shared/TransactionList';
import { SummaryGate, useIsSummaryKnown } from '../components/SummaryGate';
import type { DeductionSummaryScreens } from '../flow';
import { usePeriod } from '../usePeriod';
import { useSummaryFocus } from '../useSummaryFocus';
import { AddDeduction } from './AddDeduction';
import { CategoryExpenses, NoCategoryExpenses } from './CategoryExpenses';
import { CategoryFigures } from './CategoryFigures';
import { NavigateExpenseCategorizationBanner } from './NavigateExpenseCategorizationBanner';
import { useCategory } from './useCategory';

/**
 * The name used in analytics, which differs from the route name `CategoryDeduction`.
 */
const SCREEN = 'CategoryL2';
const { TERTIARY, IMAGE } = CLICK_EVENT_TYPE;

/**
 * Categories whose amount can come from something other than expenses, and where it then comes
 * from.
 */
const SOURCES = new Map<string, DeductionSource>([
  [itemizedDeductions.MORTGAGE_INTEREST, 'mortgages'],
  [itemizedDeductions.STATE_AND_LOCAL_INCOME_TAX, 'wages'],
]);

/** What one category is worth, and the expenses of which it consists. */
export const CategoryDeduction = () => {
  const navigation = useAppNavigation<DeductionSummaryScreens>();
  const { params } = useRoute<RouteProp<DeductionSummaryScreens, 'CategoryDeduction'>>();
  const { view } = usePeriod();
  const category = useCategory(params);
  const isKnown = useIsSummaryKnown();
  // Set by the header button or by a long press on a row; only the header button ends it.
  const [isSelecting, setIsSelecting] = useState(false);
  useSummaryFocus(() => trackScreenOpen(SCREEN));

  const { name, expenses, pending, l2Choices, isMortgage } = category;
  // An empty list means nothing before the summary is known. Without that check the screen would
  // call a category empty while it is still loading.
  const isEmpty = isKnown && expenses.length === 0;
  // Mortgage interest goes to the mortgages whatever is pending. Otherwise 3 pending expenses lead
  // to their review, and 0 to linking an account.
  const goOn = () => {
    if (isMortgage) navigation.navigate('Mortgage');
    else navigation.navigate(pending.count > 0 ? 'PossibleCards' : 'PlaidLink');
  };
  const goOnTitle = pending.count > 0 ? 'Review pending expenses' : 'Connect related statements';
  // Set only while there is an amount to explain. Mortgage interest of $12,000 gives `mortgages`;
  // at $0 it stays undefined and the usual texts apply.
  const source = category.shown.amount > 0 ? SOURCES.get(name) : undefined;
  // Not simply the opposite of `isEmpty`: both are false while the summary is unknown.
  const hasList = isKnown && !isEmpty;
  const log = (short_desc: string, type: ClickEventType, text: string) =>
    logClickEvent({ short_desc, type, text, screen: SCREEN, extraParams: view });

  // Logs before the flip, so the event names the button that the user saw.
  const toggleSelection = () => {
    if (isSelecting) log('cancel_selection', TERTIARY, 'Cancel');
    else log('select_expenses', TERTIARY, 'Select');
    // Leaving this mode brings back the count above the list and, where allowed, the add button.
    setIsSelecting(!isSelecting);
  };
  // The list also offers a change of category, which passes through here without an event.
  const logAction = ({ actionType }: ListAction) => {
    if (actionType === SWIPE_ACTIONS.reject) log('non_deduction', IMAGE, 'NON DEDUCTION');
    if (actionType === SWIPE_ACTIONS.cpa) log('ask_cpa', IMAGE, 'ASK CPA');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      useNewBackground
      middleTitle={name}
      middleTitleStyle={styles.title}
      runsToLowerEdge
      outerMostStyles={hasList && styles.aroundList}
      rightCta={
        hasList ? (
          <Touchable hitSlop={tappableArea.imgIcon} onPress={toggleSelection} style={styles.select}>
            <Text
              fontWeight="SemiBold"
              color={isSelecting ? themeColor.errorRed : themeColor.velmorGreen}
            >
              {isSelecting ? 'Cancel' : 'Select'}
            </Text>
          </Touchable>
        ) : null
      }
      buttonCase={isEmpty ? BUTTON_GROUP.ONLY_PRIMARY : BUTTON_GROUP.NO_BUTTONS}
      primaryButtonTitle={source === 'mortgages' ? VIEW_MORTGAGES : goOnTitle}
      primaryButtonOnPress={goOn}
    >
      <ColoredStatusBar backgroundColor={themeColor.onbRevampBgColor} />
      <SummaryGate screen="CategoryDeduction">
        <View style={styles.top}>
          {l2Choices.length > 1 ? (
            <View style={styles.wide}>
              <DetailChips
                details={l2Choices}
                chosen={category.chosenL2}
                onChoose={category.setChosenL2}
                disabled={params.l2ChangeNotAllowed}
                available={category.l2Present}
              />
            </View>
          ) : null}
          <CategoryFigures
            category={category}
            isStandard={params.isStandard}
            charityCap={params.charityCap}
          />
          <NavigateExpenseCategorizationBanner categoryExpenseList={expenses} irsCategory={name} />
        </View>
        {isEmpty ? (
          <NoCategoryExpenses name={name} pending={pending} source={source} />
        ) : (
          <CategoryExpenses
            category={category}
            isSelecting={isSelecting}
            onLongPress={() => setIsSelecting(true)}
            onAction={logAction}
          />
        )}
        {/* While something is selected, the actions stand in its place. */}
        {params.showAddButton && !isSelecting ? (
          <AddDeduction category={name} l2={params.manualFlowL2} />
        ) : null}
      </SummaryGate>
    </VelmorScreen>
  );
};

/**
 * The title is capped at half the window width to leave room for the controls on both sides. The
 * width is read once, when the module loads.
 */
const styles = StyleSheet.create({
  title: { maxWidth: Dimensions.get('window').width / 2 },
  select: { marginRight: 11 },
  // The chips scroll under both margins.
  wide: { marginHorizontal: -MARGIN_SIDE },
  top: {
    ...scrollsToEdges,
    gap: 12,
    paddingVertical: 12,
    backgroundColor: themeColor.onbRevampBgColor,
  },
  // The rows have this colour, so that all below them looks like one list.
  aroundList: { backgroundColor: themeColor.defaultBGColor },
});
