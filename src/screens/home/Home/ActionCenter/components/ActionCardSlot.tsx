import type { ActionCardRecord } from '@/contract/records/actionCards';
import { InViewport } from '@/kit/Viewport';
import { SmallText } from '../../components/SmallText';
import { isMultipleCard } from '../data/displayedCards';
import { logActionCardViewEvent } from '../data/events';
import { ActionCard, type ActionCardProps } from './ActionCard';
import { AllActionCardCompleted } from './AllActionCardCompleted';

type Props = Omit<ActionCardProps, 'cardData'> & {
  actionCard?: ActionCardRecord;
  allActionCardDone?: boolean;
};

/** A place on the home for the next thing to do. */
export const ActionCardSlot = ({ actionCard, allActionCardDone, ...others }: Props) => {
  if (allActionCardDone) return <AllActionCardCompleted />;
  if (!actionCard) return null;
  const onEnter = () =>
    logActionCardViewEvent(actionCard, { vertical: others.slotId, horizontal: 1 });
  return (
    <InViewport onEnter={onEnter}>
      <SmallText text={isMultipleCard(actionCard) ? 'REMINDERS' : 'TAKE ACTION NOW!'} />
      <ActionCard cardData={actionCard} {...others} />
    </InViewport>
  );
};
