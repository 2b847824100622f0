/*
 * Asks why a recommendation is removed, offering the reasons stored with that entry. Submitting
 * logs the reason, closes the drawer and then dispatches the removal.
 */
import { useEffect } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, trackDrawerOpen } from '@/services/analytics/events';
import { RemovalReasonSheet } from '@/shared/TaxRecommendations';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { linkLaterRemoveRecommendation } from '../data/recommendations';

/**
 * One shared array for an entry that is gone or has no options. A new `[]` in the selector would
 * differ on each run and cause needless renders.
 */
const NONE: readonly string[] = [];

type Props = { id: number; onClose: () => void; onBack: () => void };

export const RemoveRecommendationDrawer = ({ id, onClose, onBack }: Props) => {
  const reasons = useSelector(
    ({ linkAccountLater }) =>
      linkAccountLater.recommendationsData.recommendations?.find((entry) => entry.id === id)
        ?.remove_options ?? NONE,
  );
  useEffect(() => trackDrawerOpen({ short_desc: 'llv2_RemoveRecommendatioDrawer' }), []);
  // The chosen reason goes into the click event only; the removal itself is dispatched with just
  // the id and a flag.
  const submit = (reason: string) => {
    logClickEvent({
      short_desc: reason,
      text: 'Submit',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: 'link_later_remove_rec_drawer',
    });
    onClose();
    dispatch(linkLaterRemoveRecommendation(id, true));
  };
  return <RemovalReasonSheet slideMs={800} onSubmit={submit} {...{ reasons, onClose, onBack }} />;
};
