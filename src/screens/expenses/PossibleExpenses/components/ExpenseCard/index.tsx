/*
 * Draws a card for one expense or for a merchant's group, with facts on one half and decisions on
 * the other. A single expense is first wrapped in a list of one, so the hook and the parts below
 * work on a list whatever the caller passed. ExpenseCard hands the same inputs and the handlers
 * made from them to both halves. The header height travels the other way: About measures it and
 * ExpenseCard keeps it in state to size the seal. The allTogether flag adds two cards behind and
 * starts their bounce.
 */
import { memo, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatWithOrWithoutDec } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { countOf } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { useIsLow, useIsSideways } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { Tag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { AISuggestion } from '@/shared/AiSuggestionBadge';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { ActionSeal } from '@/shared/SwipeCard/ActionSeal';
import { CardHalves } from '@/shared/SwipeCard/CardHalves';
import { GroupChoice } from '@/shared/SwipeCard/GroupChoice';
import { shortMerchantName } from '@/shared/SwipeCard/shortMerchantName';
import { SwipeButtons } from './SwipeButtons';
import { useBounce } from './useBounce';
import { type ExpenseCardInputs, useExpenseCard } from './useExpenseCard';

const { ChevronRightSmall } = assetIndex;

/**
 * Compared with the window height. Below it the gap above the divider falls from 10 to 0, unless
 * the low layout or a group of one has already settled the gap.
 */
const TALL_WINDOW = 800;

/**
 * The never members make TypeScript accept a list or a single expense, but not both and not
 * neither. The cast in ExpenseCard relies on this.
 */
type Props = Omit<ExpenseCardInputs, 'allExpenses'> &
  (
    | { allExpenses: TransactionRecord[]; expense?: never }
    | { expense: TransactionRecord; allExpenses?: never }
  );

type FaceProps = { card: ExpenseCardInputs; handlers: ReturnType<typeof useExpenseCard> };

/**
 * Shows a pressable count for a group of several, and otherwise plain labels. A group of one gets
 * no position, since it is not one step in a series.
 */
const Chips = ({ card, handlers }: FaceProps) => {
  // The index counts from zero and may be left out, which reads as the first expense.
  const { totalExpenses, currentExpenseIdx = 0, isGrouped } = card;
  // Asks totalExpenses, whereas the lock in ExpenseCard asks the length of allExpenses, so for a
  // group the caller has to keep the two in step.
  if (isGrouped && totalExpenses > 1)
    return (
      <Touchable
        accessibilityLabel={`${countOf(totalExpenses, 'expense')}, show them`}
        onPress={() => handlers.handleExpenseDetail(true, true)}
        style={[cardStyles.chip, cardStyles.countChip]}
      >
        <Text fontWeight="SemiBold" style={cardStyles.chipText} color={themeColor.black80}>
          {countOf(totalExpenses, 'expense').toUpperCase()}
        </Text>
        <ChevronRightSmall color={themeColor.black80} />
      </Touchable>
    );
  // An ungrouped card with index 2 of 5 expenses reads 3/5.
  return (
    <View style={cardStyles.chips}>
      <View style={cardStyles.chip}>
        <Text fontWeight="SemiBold" style={cardStyles.chipText}>
          SINGLE EXPENSE
        </Text>
      </View>
      {isGrouped ? null : (
        <View style={cardStyles.chip}>
          <Text fontWeight="SemiBold" style={cardStyles.chipText}>
            {`${currentExpenseIdx + 1}/${totalExpenses}`}
          </Text>
        </View>
      )}
    </View>
  );
};

/**
 * Opens the detail with the suggestion but without the transactions tab; the count chip asks for
 * both.
 */
const InfoButton = ({ handlers }: Pick<FaceProps, 'handlers'>) => {
  const isUnsureVariant = useIsPossibleUnsureVariant();
  return (
    <Touchable
      accessibilityLabel="Expense details"
      hitSlop={8}
      onPress={() => {
        // Records the press on the icon itself. The handler called next makes its own
        // logExpenseAction call, so one press leads to two log calls.
        logClickEvent({
          short_desc: 'PossibleCardDetailIcon',
          type: CLICK_EVENT_TYPE.ICON,
          text: 'i',
          extraParams: { isUnsureVariant },
        });
        handlers.handleExpenseDetail(false, true);
      }}
    >
      <Icon type="INFORMATION_FILLED" color={themeColor.white} />
    </Touchable>
  );
};

type AboutProps = FaceProps & { onHeaderHeight: (height: number) => void };

/**
 * Renders the facts about the expense and passes the header's height up on each layout, so a
 * merchant name that wraps onto a second line also makes the seal taller.
 */
const About = ({ card, handlers, onHeaderHeight }: AboutProps) => {
  // The list must not be empty: the first record is read without a check for its merchant name and
  // date.
  const [first, second] = card.allExpenses;
  // The date shown is that of the first expense, so it appears only where it speaks for the whole
  // card: on an ungrouped card or a group of one. A group of three shows none.
  const showsDate = !card.isGrouped || !second;
  const isSideways = useIsSideways();
  // Amount and chips share one wrapping row only when the window is low and upright; otherwise
  // they are stacked.
  const isInLine = useIsLow() && !isSideways;
  return (
    <>
      <View
        style={cardStyles.header}
        onLayout={({ nativeEvent }) => onHeaderHeight(nativeEvent.layout.height)}
      >
        <Text fontWeight="SemiBold" accessibilityRole="header" style={cardStyles.merchant}>
          {shortMerchantName(first.merchant_name)}
        </Text>
        <InfoButton handlers={handlers} />
      </View>
      <View style={isInLine ? cardStyles.inLine : cardStyles.lines}>
        <View style={cardStyles.amountLine}>
          <Text fontSize={themefonts.font24}>
            {CurrencyNumberFormatWithOrWithoutDec(handlers.totalAmount)}
          </Text>
          {showsDate ? (
            <Text fontSize={themefonts.font13} color={themeColor.silver}>
              {dateToFromNowDaily(first.txn_date)}
            </Text>
          ) : null}
        </View>
        <Chips card={card} handlers={handlers} />
      </View>
    </>
  );
};

/** One expense, or all expenses of one merchant, with what can be decided about them. */
export const ExpenseCard = memo(function ExpenseCard(props: Props) {
  // The memo around this component compares props by identity, so changed expenses have to arrive
  // as a new array or record; one altered in place would not cause a render.
  const { expense, allExpenses: group } = props;
  // Keeps the same one-element array between renders for as long as the expense stays the same.
  const allExpenses = useMemo(() => group ?? [expense as TransactionRecord], [group, expense]);
  // The list is set after the spread because props carry no allExpenses when a single expense was
  // passed.
  const card: ExpenseCardInputs = { ...props, allExpenses };
  const handlers = useExpenseCard(card);
  const { height } = useWindowDimensions();
  // Zero until the first layout, so a seal starts 30 high and then grows; a header of 64 gives it
  // 94.
  const [headerHeight, setHeaderHeight] = useState(0);
  const { allTogether, isGrouped, sealType } = card;
  const bounce = useBounce(allTogether);

  const [first] = allExpenses;
  // With a single expense there is nothing to choose between, so GroupChoice is left out and a
  // wider gap takes its place.
  const isGroupOfOne = isGrouped && allExpenses.length === 1;
  // Several grouped expenses stay locked, with a darker border, until they are decided all
  // together.
  const isLocked = isGrouped && allExpenses.length > 1 && !allTogether;
  const isLow = useIsLow();
  const isSideways = useIsSideways();
  // The first match wins: low gives 4, a group of one 40, a short window 0, the rest 10. A group
  // of one in a window 700 high that is not low still gets 40.
  const gap = isLow ? 4 : isGroupOfOne ? 40 : height < TALL_WINDOW ? 0 : 10;
  // Stays undefined while a group is undecided; an ungrouped card counts as already decided one at
  // a time.
  const chosen = allTogether ? 'allTogether' : isGrouped ? undefined : 'oneAtATime';

  // Later siblings are painted over earlier ones, so the third card has to come first and the
  // front card last.
  return (
    <View style={[cardStyles.place, isLow && cardStyles.lowPlace]}>
      {allTogether ? (
        <>
          <Animated.View style={[cardStyles.card, cardStyles.third, bounce.third]} />
          <Animated.View style={[cardStyles.card, cardStyles.second, bounce.second]} />
        </>
      ) : null}
      <Animated.View
        style={[
          cardStyles.card,
          isLow && cardStyles.low,
          isLocked && cardStyles.locked,
          bounce.card,
        ]}
      >
        {sealType ? <ActionSeal sealType={sealType} height={headerHeight + 30} /> : null}
        {allTogether ? (
          <View style={cardStyles.tag}>
            <Tag
              text="Expenses grouped"
              colors={[themeColor.velmorGreen, themeColor.velmorGreen]}
              fontColor={themeColor.black}
              semiCircleColor={themeColor.offBlack}
            />
          </View>
        ) : null}
        <CardHalves
          about={<About card={card} handlers={handlers} onHeaderHeight={setHeaderHeight} />}
          decision={
            <>
              {isGroupOfOne ? null : (
                <View style={[cardStyles.choice, isLow && cardStyles.lowChoice]}>
                  <GroupChoice
                    chosen={chosen}
                    onOneAtATime={handlers.handleOneAtATime}
                    onAllTogether={card.handleAllTogether}
                  />
                </View>
              )}
              {isSideways ? null : (
                <View
                  style={[cardStyles.divider, { marginTop: gap }, isLow && cardStyles.lowDivider]}
                />
              )}
              <SwipeButtons card={card} handlers={handlers} />
              <AISuggestion
                shrink
                type={first.recommended_classification_status}
                merchantName={first.merchant_name}
                style={isLow && cardStyles.lowSuggestion}
              />
            </>
          }
        />
      </Animated.View>
    </View>
  );
});

/**
 * The offsets of second and third depend on the padding of place. The front card sits 12 from the
 * top and 36 from the bottom; second uses 27 and 21, third 42 and 6. Each therefore keeps the
 * front card's height and lies 15 lower than the one before it. Changing that padding means moving
 * both.
 */
const cardStyles = StyleSheet.create({
  place: { paddingTop: 12, paddingBottom: 36 },
  lowPlace: { paddingTop: 8, paddingBottom: 4 },
  card: {
    padding: 20,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: themeColor.velmorGreen,
    backgroundColor: themeColor.offBlack,
    boxShadow: '0px 0px 12px rgba(74, 255, 224, 0.18)',
  },
  low: { paddingVertical: 12 },
  locked: { borderColor: '#297B6D' },
  second: { position: 'absolute', top: 27, bottom: 21, left: '2.5%', width: '95%' },
  third: { position: 'absolute', top: 42, bottom: 6, left: '5%', width: '90%' },
  tag: { position: 'absolute', top: -9, left: 0, right: 0, alignItems: 'center' },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  merchant: { flex: 1, fontSize: themefonts.font24, lineHeight: 32, marginRight: 12 },
  lines: { marginTop: 4, gap: 12 },
  inLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  amountLine: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  chips: { flexDirection: 'row', gap: 8 },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: themeColor.black70,
  },
  countChip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: themeColor.white,
  },
  chipText: { fontSize: themefonts.font10, lineHeight: 16, letterSpacing: 0.6 },
  choice: { marginTop: 12 },
  lowChoice: { marginTop: 4 },
  lowSuggestion: { marginTop: 10 },
  divider: { height: 1, marginBottom: 16, backgroundColor: themeColor.black70 },
  lowDivider: { marginBottom: 10 },
});
