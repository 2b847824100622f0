/*
 * Draws the row of decision buttons under an expense card. The component gathers the suggestion,
 * the help tip and the experiment flag, and `getButtonsConfig` turns them into plain button
 * descriptions without calling hooks. The handlers come from the card, so a press here runs the
 * card's own logic. For a group, the first expense speaks for all of them.
 */
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { BUCKET, SWIPE_ACTIONS } from '@/constants/classification';
import { themeColor } from '@/kit/theme';
import { useIsPossibleUnsureVariant } from '@/shared/hooks/experimentFlags';
import { SwipeButton } from '@/shared/SwipeCard/SwipeButton';
import { UnsureButton } from '@/shared/SwipeCard/UnsureButton';
import { useSelector } from '@/store/useSelector';
import type { HelpTip } from '../CardScreen/useHelpToolTip';
import { useHelpTip } from './HelpTipContext';
import { type ExpenseCardInputs, isListed, type useExpenseCard } from './useExpenseCard';

type Props = { card: ExpenseCardInputs; handlers: ReturnType<typeof useExpenseCard> };

const {
  RejectActionIcon,
  RejectActionIconSelected,
  AcceptActionIcon,
  AcceptActionIconSelected,
  LaterHollowIcon,
  LaterHollowIconSelected,
  AskCPAHollowIcon,
  AskCPAHollowIconSelected,
} = assetIndex;

/**
 * The keys must match `HelpTip`, as the tip is looked up by its name. The hint has neither title
 * nor tag.
 */
const HELP_TIPS = {
  introduction: {
    title: 'Ask AI',
    tag: 'INTRODUCING',
    description: 'CPA certified AI assistant to answer all your queries instantly.',
  },
  hint: { description: 'Ask for help if you’re not sure' },
};

const SMALL = { width: 40, height: 40 };

/**
 * Describes all five buttons on every call, although the row shows three or four of them.
 */
const getButtonsConfig = (
  { card, handlers }: Props,
  suggestion?: string | null,
  helpTip?: HelpTip,
) => {
  const { isButtonDisabled } = handlers;
  // With the suggestion `ND` this button wears its selected icon before any press, as Accept does
  // with `DE`. Other values leave both in their plain icons.
  const reject = {
    buttonTitle: 'Reject',
    action: SWIPE_ACTIONS.reject,
    onPress: handlers.handleReject,
    icon: suggestion === 'ND' ? <RejectActionIconSelected /> : <RejectActionIcon />,
    selectedIcon: <RejectActionIconSelected />,
    disabled: isButtonDisabled,
    titleStyles: { color: themeColor.velmorOrange, marginTop: 8 },
  };
  // Shares its action with Ask CPA but has its own handler. The two never stand in the same row.
  const unsure = {
    buttonTitle: 'Unsure',
    action: SWIPE_ACTIONS.cpa,
    onPress: handlers.handleUnsure,
    icon: <UnsureButton />,
    selectedIcon: <UnsureButton selected />,
    disabled: isButtonDisabled,
    titleStyles: { color: themeColor.velmorYellow, marginTop: 14 },
  };
  // A card already in the later bucket cannot be put there again, so the button is disabled for
  // it.
  const later = {
    buttonTitle: 'Later',
    action: SWIPE_ACTIONS.later,
    onPress: handlers.handleLater,
    icon: <LaterHollowIcon {...SMALL} />,
    selectedIcon: <LaterHollowIconSelected {...SMALL} />,
    disabled: isButtonDisabled || card.bucket === BUCKET.LATER,
    titleStyles: { color: themeColor.white, marginTop: 14 },
  };
  // Disabled in the CPA bucket for the same reason. This is the one button that carries the help
  // tip, and closing the tip calls the hook that also saves it as shown.
  const askCpa = {
    buttonTitle: 'Ask CPA',
    action: SWIPE_ACTIONS.cpa,
    onPress: handlers.handleCpa,
    icon: <AskCPAHollowIcon {...SMALL} />,
    selectedIcon: <AskCPAHollowIconSelected {...SMALL} />,
    disabled: isButtonDisabled || card.bucket === BUCKET.CPA,
    titleStyles: { color: themeColor.velmorYellow, marginTop: 14 },
    toolTip: helpTip && {
      ...HELP_TIPS[helpTip],
      leftAnimation: animationIndex.aiStarAnimation,
      onClose: card.review.hideHelpButtonToolTip,
    },
  };
  const accept = {
    buttonTitle: 'Accept',
    action: SWIPE_ACTIONS.accept,
    onPress: handlers.handleAccept,
    icon: suggestion === 'DE' ? <AcceptActionIconSelected /> : <AcceptActionIcon />,
    selectedIcon: <AcceptActionIconSelected />,
    disabled: isButtonDisabled,
    titleStyles: { color: themeColor.velmorGreen, marginTop: 8 },
  };
  return { reject, unsure, later, askCpa, accept };
};

export const SwipeButtons = (props: Props) => {
  const isUnsureVariant = useIsPossibleUnsureVariant();
  // The card must hold at least one expense, since the merchant, the suggestion and the tip are
  // all read from the first.
  const [first] = props.card.allExpenses;
  // For a merchant on this list the suggestion is dropped, so neither Reject nor Accept stands
  // out.
  const isContradicted = useSelector(({ persistedUserData }) =>
    isListed(persistedUserData.merchantWithBlacklistedAISuggestions, first.merchant_name),
  );
  const suggestion = isContradicted ? undefined : first.recommended_classification_status;
  // The id has to be that of the card the tip was set for; other cards in the stack get
  // `undefined`.
  const helpTip = useHelpTip(first.id);
  const { reject, unsure, later, askCpa, accept } = getButtonsConfig(props, suggestion, helpTip);
  // The variant gives Reject, Unsure, Accept; otherwise the row is Reject, Later, Ask CPA, Accept.
  // Titles serve as keys below, so they must differ within a row.
  const middle = isUnsureVariant ? [unsure] : [later, askCpa];
  return (
    <View style={rowStyles.row}>
      {[reject, ...middle, accept].map((button) => (
        <SwipeButton key={button.buttonTitle} sealType={props.card.sealType} {...button} />
      ))}
    </View>
  );
};

/**
 * The buttons differ in icon size and title margin, so they are lined up at their bottom edge.
 */
const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end' },
});
