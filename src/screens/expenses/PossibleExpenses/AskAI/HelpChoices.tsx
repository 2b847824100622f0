/*
 * Lists the kinds of help on offer, with two of the three cards depending on experiment flags.
 * Asking the CPA team leads to another page of the same sheet, so that card leaves the sheet open,
 * while the other two report the choice and then close it.
 */
import { useContext } from 'react';
import { View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { ListCard } from '@/kit/FormKit';
import { themeColor } from '@/kit/theme';
import {
  useIsAskAIFeatureEnabled,
  useIsPossibleUnsureVariant,
} from '@/shared/hooks/experimentFlags';

type Props = { onAskCPA: () => void; onAskAI: () => void; onLater: () => void };

/**
 * Shared by the two asking cards, which therefore log the same short description.
 */
const ACTION = { shortDesc: 'ask_cpa_bottom_sheet_action' };

export const HelpChoices = ({ onAskCPA, onAskAI, onLater }: Props) => {
  const { close } = useContext(BottomSheetContext);
  const isAskAIEnabled = useIsAskAIFeatureEnabled();
  const isUnsureVariant = useIsPossibleUnsureVariant();
  // Three of them just find room.
  const size = isAskAIEnabled && isUnsureVariant ? 'S' : 'M';
  // The choice has to be reported before closing. For the A.I. card the handler merely sets a flag
  // that the sheet's close handler reads; in the opposite order a close handler that ran at once
  // would find it unset, and no chat would open.
  const andClose = (choose: () => void) => () => {
    choose();
    close?.();
  };
  return (
    <View>
      <ListCard
        size={size}
        title="Ask CPA"
        description="Ask your question to our CPA team and get a response within 24 hrs."
        leftIcon={{ type: 'ASK_CPA', color: themeColor.velmorYellow }}
        onPress={onAskCPA}
        logEvent={ACTION}
      />
      {isAskAIEnabled ? (
        <ListCard
          size={size}
          title="Ask AI"
          tag="Faster"
          description="CPA certified AI assistant to answer all your queries instantly."
          leftAnimation={animationIndex.aiStarAnimation}
          onPress={andClose(onAskAI)}
          logEvent={ACTION}
        />
      ) : null}
      {isUnsureVariant ? (
        <ListCard
          size={size}
          title="Later"
          description="Review these expenses later."
          leftIcon={{ type: 'LATER', color: themeColor.white }}
          onPress={andClose(onLater)}
          logEvent={{ shortDesc: 'later_from_cpa_question_sheet' }}
        />
      ) : null}
    </View>
  );
};
