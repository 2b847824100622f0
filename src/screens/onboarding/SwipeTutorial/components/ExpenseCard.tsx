/*
 * Draws one sample expense: a seal while there is one, a half about the expense and a half with
 * the decision buttons. It keeps no state of its own. A press on the face or on a button is passed
 * to the parent, which decides whether the card may go and hands back the seal to show. The
 * experiment variant settles which buttons stand in the middle, and low or sideways windows change
 * the layout.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { SWIPE_ACTIONS, type SwipeAction } from '@/constants/classification';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import type { SealType } from '@/constants/helpers/seal';
import { useIsLow, useIsSideways } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { ActionSeal } from '@/shared/SwipeCard/ActionSeal';
import { CardHalves } from '@/shared/SwipeCard/CardHalves';
import { SwipeButton } from '@/shared/SwipeCard/SwipeButton';
import { UnsureButton } from '@/shared/SwipeCard/UnsureButton';
import { useCardHeight } from '../hooks/useCardHeight';

const { RejectActionIcon, AcceptActionIcon, LaterHollowIcon, AskCPAHollowIcon } = assetIndex;

/**
 * Given to the two hollow icons, so that Later and Ask CPA come out at the same size.
 */
const SMALL = { width: 40, height: 40 };

/**
 * Built once when the module loads, so the icon elements are shared between renders and cards. The
 * titles also serve as React keys in the button row and must therefore differ from one another.
 */
const BUTTONS = {
  reject: {
    buttonTitle: 'Reject',
    action: SWIPE_ACTIONS.reject,
    icon: <RejectActionIcon />,
    titleStyles: { color: themeColor.velmorOrange, marginTop: 8 },
  },
  unsure: {
    buttonTitle: 'Unsure',
    action: SWIPE_ACTIONS.unsure,
    icon: <UnsureButton />,
    titleStyles: { color: themeColor.velmorYellow, marginTop: 12 },
  },
  later: {
    buttonTitle: 'Later',
    action: SWIPE_ACTIONS.later,
    icon: <LaterHollowIcon {...SMALL} />,
    titleStyles: { color: themeColor.white, marginTop: 12 },
  },
  askCpa: {
    buttonTitle: 'Ask CPA',
    action: SWIPE_ACTIONS.cpa,
    icon: <AskCPAHollowIcon {...SMALL} />,
    titleStyles: { color: themeColor.velmorYellow, marginTop: 12 },
  },
  accept: {
    buttonTitle: 'Accept',
    action: SWIPE_ACTIONS.accept,
    icon: <AcceptActionIcon />,
    titleStyles: { color: themeColor.velmorGreen, marginTop: 8 },
  },
};

type Props = {
  merchantName: string;
  /**
   * A plain numeric string, converted with Number before it is formatted. A grouped value such as
   * '1,200' would become NaN.
   */
  totalAmount: string;
  /**
   * Left undefined while no decision is being shown; the card is then drawn without a seal.
   */
  sealType?: SealType;
  /**
   * Called for a press on the face of the card. The stack treats it like the start of a swipe, but
   * without a refusal.
   */
  onCardPress: () => void;
  /**
   * Gets the action of the pressed button whether or not it is the right one for this card. The
   * check is left to the caller.
   */
  performSwipe: (action: SwipeAction) => void;
};

/** A made-up expense that looks like the cards of the review. */
export const ExpenseCard = (props: Props) => {
  const { merchantName, totalAmount, sealType, onCardPress, performSwipe } = props;
  // The sample cards use the same flag to decide how many there are, so the buttons and the lesson
  // have to change together.
  const isUnsureVariant = useIsPossibleUnsureVariant();
  const isLow = useIsLow();
  const isSideways = useIsSideways();
  // The loader and the stack read their height from the same hook, which keeps the three in step.
  // The seal gets the value as well.
  const height = useCardHeight();
  const { reject, unsure, later, askCpa, accept } = BUTTONS;
  // Gives the row Reject, Unsure, Accept in one variant and Reject, Later, Ask CPA, Accept in the
  // other. Reject and Accept stay at the outer ends, on the sides their cards are swiped to.
  const middle = isUnsureVariant ? [unsure] : [later, askCpa];
  // The negative tab index also takes the face out of the keyboard order, so that Tab does not
  // stop on it. The flexible space pushes the buttons to the lower end of the card; sideways it is
  // dropped together with the divider. Each button gets its own icon as the selected one too, so
  // being selected does not change the icon.
  return (
    // As a control of its own, the face would hide the buttons on it from screen readers.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onCardPress}
      style={[
        cardStyles.card,
        { height },
        isLow && cardStyles.low,
        isSideways && cardStyles.sideways,
      ]}
    >
      {sealType ? <ActionSeal sealType={sealType} height={height} /> : null}
      <CardHalves
        about={
          <>
            <View style={cardStyles.header}>
              <Text fontWeight="SemiBold" accessibilityRole="header" style={cardStyles.merchant}>
                {merchantName}
              </Text>
              <Icon type="INFORMATION_FILLED" color={themeColor.white} />
            </View>
            <View style={cardStyles.amountLine}>
              <Text fontSize={themefonts.font24}>{CurrencyNumberFormat(Number(totalAmount))}</Text>
              <Text fontSize={themefonts.font13} color={themeColor.silver}>
                Feb 13, 2022 (Thu)
              </Text>
            </View>
            <View style={cardStyles.chip}>
              <Text fontWeight="SemiBold" style={cardStyles.chipText}>
                Single expense
              </Text>
            </View>
          </>
        }
        decision={
          <>
            {isSideways ? null : (
              <>
                <View style={cardStyles.space} />
                <View style={cardStyles.divider} />
              </>
            )}
            <View style={cardStyles.buttons}>
              {[reject, ...middle, accept].map((button) => (
                <SwipeButton
                  key={button.buttonTitle}
                  {...button}
                  selectedIcon={button.icon}
                  onPress={() => performSwipe(button.action)}
                />
              ))}
            </View>
          </>
        }
      />
    </Pressable>
  );
};

/**
 * A low window reduces only the vertical padding to 12, while the sides keep their 20. The
 * merchant name takes the free width, so a long one wraps instead of pushing the icon out, and
 * what reaches beyond the rounded corners is cut off.
 */
const cardStyles = StyleSheet.create({
  card: {
    padding: 20,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: themeColor.velmorGreen,
    backgroundColor: themeColor.offBlack,
    boxShadow: '0px 0px 12px rgba(74, 255, 224, 0.18)',
    overflow: 'hidden',
  },
  low: { paddingVertical: 12 },
  sideways: { justifyContent: 'center' },
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  merchant: { flex: 1, fontSize: themefonts.font24, lineHeight: 32, marginRight: 12 },
  amountLine: { flexDirection: 'row', alignItems: 'baseline', gap: 12, marginTop: 4 },
  chip: {
    alignSelf: 'flex-start',
    marginTop: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: themeColor.black70,
  },
  chipText: {
    fontSize: themefonts.font10,
    lineHeight: 16,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  space: { flex: 1 },
  divider: { height: 1, marginBottom: 16, backgroundColor: themeColor.black70 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end' },
});
