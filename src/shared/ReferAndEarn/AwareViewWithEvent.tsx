/*
 * Picks the invitation card for a place in the app, fills it with that place's copy and logs what
 * happens to it. Three moments are logged apart: the card mounting, its entering the viewport and
 * a press on it. The press also opens the invitation screen.
 */
import { type ComponentType, useEffect } from 'react';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { InViewport } from '@/kit/Viewport';
import { logInfoEvent } from '@/services/analytics/events';
import { getReferEarnCopies, type ReferAndEarnFlow } from './copies';
import { logReferEarnInterventionClick } from './logReferEarnInterventionClick';
import type { ReferCardProps } from './props';
import { ReferAndEarnCardVariant1 } from './ReferAndEarnCardVariant1';
import { ReferAndEarnCardVariant2 } from './ReferAndEarnCardVariant2';
import { ReferAndEarnCardVariant3 } from './ReferAndEarnCardVariant3';
import { ReferAndEarnTaxRecommendation } from './ReferAndEarnTaxRecommendation';

/** The other places are screens of their own. */
type CardFlow = Exclude<ReferAndEarnFlow, 'INVITE_SCREEN' | 'POST_POSSIBLE_COMPLETE'>;

/**
 * Typed over all of `CardFlow`, so a new flow doesn't compile until it has a card here.
 */
const CARDS: Record<CardFlow, ComponentType<ReferCardProps>> = {
  MORE_TAB: ReferAndEarnCardVariant1,
  INCOME_TRACKER: ReferAndEarnCardVariant1,
  HOME_SCREEN: ReferAndEarnCardVariant2,
  TAX_RECOMMENDATION: ReferAndEarnTaxRecommendation,
  EXPORT_DATA: ReferAndEarnCardVariant3,
};

const ReferAndEarnIntervention = ({ flow }: { flow: CardFlow }) => {
  const navigation = useAppNavigation();
  // Runs on mount and again if the flow changes, while the viewport event waits for `onEnter`.
  useEffect(() => {
    logInfoEvent({ short_desc: 'ReferInterventionSeen', extraParams: { source: flow } });
  }, [flow]);
  // Logs the click before leaving for the other screen.
  const openInvitation = () => {
    logReferEarnInterventionClick(flow);
    navigation.navigate('ReferAndEarnInvite');
  };
  const Card = CARDS[flow];
  return <Card copy={getReferEarnCopies(flow)} onInvite={openInvitation} />;
};

/** A card that leads to the invitation of friends. */
export const AwareViewWithEvent = ({ flow }: { flow: CardFlow }) => (
  <InViewport
    onEnter={() =>
      logInfoEvent({ short_desc: `ReferEarnInsideViewport${flow}`, extraParams: { flow } })
    }
  >
    <ReferAndEarnIntervention flow={flow} />
  </InViewport>
);
