/*
 * Shows one card record, either as a single card or as a row of several, inside a view that can
 * slide. The cards only report that they are completed or closed; replace then runs the matching
 * change, at once or after the slide out.
 */
import Animated from 'react-native-reanimated';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { isMultipleCard } from '../data/displayedCards';
import { useSlidingOut } from '../hooks/useSlidingOut';
import { HomeActionCard } from './HomeActionCard';
import { SecondaryMultipleActionCard } from './SecondaryMultipleActionCard';

export type ActionCardProps = {
  cardData: ActionCardRecord;
  /** The place on the home, counted from the top. */
  slotId: number;
  onCardCompleted: () => void;
  setCardCancelled: (id: number) => void;
};

export const ActionCard = (props: ActionCardProps) => {
  const { cardData, slotId, onCardCompleted, setCardCancelled } = props;
  // The slide belongs to the place, not to the card: the view stays while the card inside changes
  // with its id.
  const { sliding, replace } = useSlidingOut();
  const Card = isMultipleCard(cardData) ? SecondaryMultipleActionCard : HomeActionCard;
  return (
    <Animated.View style={sliding}>
      <Card
        key={cardData.id}
        cardData={cardData}
        slotId={slotId}
        onCardCompleted={(withExit) => replace(onCardCompleted, withExit)}
        onCardCancelled={(id, withExit) => replace(() => setCardCancelled(id), withExit)}
      />
    </Animated.View>
  );
};
