/*
 * Decides what one place on the home shows: the message that all is done, a captioned card, a
 * placeholder or nothing. The message goes before a card, and a placeholder appears only where
 * there is no card.
 */
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { InViewport } from '@/kit/Viewport';
import { SmallText } from '../../components/SmallText';
import { isMultipleCard } from '../data/displayedCards';
import { logActionCardViewEvent } from '../data/events';
import { ActionCard, type ActionCardProps } from './ActionCard';
import { ActionCardPlaceholder } from './ActionCardPlaceholder';
import { AllActionCardCompleted } from './AllActionCardCompleted';

type Props = Omit<ActionCardProps, 'cardData'> & {
  actionCard?: ActionCardRecord;
  allActionCardDone?: boolean;
  /** Keeps the room of a card that is sure to come. */
  isCardComing?: boolean;
};

/** A place on the home for the next thing to do. */
export const ActionCardSlot = (props: Props) => {
  const { actionCard, allActionCardDone, isCardComing, ...others } = props;
  if (allActionCardDone) return <AllActionCardCompleted />;
  if (!actionCard) return isCardComing ? <ActionCardPlaceholder /> : null;
  // Logged when the place comes into view, not when it renders. A row opens at its first card,
  // hence the horizontal 1.
  const onEnter = () =>
    logActionCardViewEvent(actionCard, { vertical: others.slotId, horizontal: 1 });
  return (
    <InViewport onEnter={onEnter}>
      <SmallText text={isMultipleCard(actionCard) ? 'REMINDERS' : 'TAKE ACTION NOW!'} />
      <ActionCard cardData={actionCard} {...others} />
    </InViewport>
  );
};
