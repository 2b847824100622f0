/*
 * Draws the panel at the top of the review, with the income total, the link to the other view and
 * the back arrow. It keeps no state: values and handlers come from the review context, which
 * reaches it deferred, so the total may follow a decision a moment later. Two measures shape the
 * layout: the window height sets the padding below, and `isLow` puts the parts in a wrapping row.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CARD_SCREENS } from '@/constants/classification';
import { fontFamilyDeterminer } from '@/constants/typography';
import { Touchable } from '@/kit/Buttons';
import { useIsLow } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { RollingAmount } from '@/kit/RollingAmount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { TALL_WINDOW } from '../../components/CardActions';
import { usePossibleIncomeCardsContext } from '../context';
import { incomeTotal } from '../data/incomeQueue';

/** The year's income, and the way to the other view. */
export const Header = () => {
  // The total is worked out from `allDeposits` on each render, so a decision or an undo needs no
  // separate update of it.
  const { onBackPress, toggleCardListView, screen, allDeposits } = usePossibleIncomeCardsContext();
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const isLow = useIsLow();
  // The link names the view it leads to, not the one on show: in the list it has the card icon and
  // the words 'Switch to card view'.
  const isList = screen === CARD_SCREENS.IncomeList;
  return (
    <View
      style={[headerStyles.panel, { paddingBottom: isTall ? 20 : 8 }, isLow && headerStyles.inLine]}
    >
      <Text fontSize={themefonts.font14} color={themeColor.offWhite}>
        Total income
      </Text>
      <RollingAmount amount={incomeTotal(allDeposits)} style={headerStyles.amount} />
      <Touchable
        onPress={toggleCardListView}
        hitSlop={8}
        style={[headerStyles.link, isLow && headerStyles.level]}
      >
        <Icon type={isList ? 'CARD' : 'LIST'} size="XS" color={themeColor.velmorGreen} />
        <Text fontSize={themefonts.font14} color={themeColor.velmorGreen}>
          {isList ? 'Switch to card view' : 'Change to list view'}
        </Text>
      </Touchable>
      <Touchable
        accessibilityLabel="Back"
        onPress={onBackPress}
        style={[headerStyles.back, isLow && headerStyles.higher]}
      >
        <Icon type="CHEVRON_LEFT" size="L" color={themeColor.white} />
      </Touchable>
    </View>
  );
};

/**
 * The arrow is placed absolutely, so it does not push the centred texts aside. It spans 12 to 44
 * from the left, which is why the row of `inLine` has a side padding of 44. The `zIndex` of 3
 * keeps the panel above the card view, which has 1.
 */
const headerStyles = StyleSheet.create({
  panel: {
    width: '100%',
    zIndex: 3,
    alignItems: 'center',
    paddingTop: 8,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: themeColor.darkViolet2,
  },
  // In a narrow window the link has a line of its own.
  inLine: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 16,
    paddingHorizontal: 44,
  },
  amount: {
    fontSize: themefonts.font24,
    fontFamily: fontFamilyDeterminer('Bold'),
    color: themeColor.white,
  },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6 },
  level: { marginTop: 0 },
  back: { position: 'absolute', top: 16, left: 12, width: 32, height: 32 },
  higher: { top: 6 },
});
