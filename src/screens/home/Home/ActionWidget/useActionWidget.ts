/*
 * Asks for the widgets of both years whenever the home gains focus, the year changes or another
 * widget is shown. An answer goes straight into taken, or waits in incoming while the titles
 * change, until takeIncoming moves it over. Only the record under the selected year is drawn.
 */
import { useCallback, useEffect, useState } from 'react';
import { ACTION_WIDGETS } from '@/constants/events';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { ActionWidgetRecord } from '@/contract/records/actionWidgets';
import { useEffectEvent } from '@/platform/effectEvent';
import { getActionWidget } from '@/services/api/recommendations';
import { useSelector } from '@/store/useSelector';
import { useYearTurn } from './useYearTurn';

/**
 * Keyed by tax year; a year without a next step has no record.
 */
type Answer = Record<string, ActionWidgetRecord | undefined>;

/** Newer backends may send widgets that need a newer app. */
const isCompatible = ({ id, check_compatibility }: ActionWidgetRecord) =>
  !check_compatibility || Object.hasOwn(ACTION_WIDGETS, id);

/** What the backend wants to be the next step of the selected tax year. */
export const useActionWidget = (
  isFocused: boolean,
  setActionWidgetVisible: (isVisible: boolean) => void,
) => {
  const appYear = useSelector((state) => state.appYear);
  const [taken, setTaken] = useState<Answer>({});
  const [incoming, setIncoming] = useState<Answer>();
  const widget = taken[appYear];
  const shownId = widget?.id;
  const report = useEffectEvent(setActionWidgetVisible);
  const turnYearOnceFiled = useYearTurn();

  useEffect(() => {
    if (!isFocused) return;
    let isSuperseded = false;
    const receive = (answer: Answer) => {
      const next = answer[appYear];
      const isUsable = !next || isCompatible(next);
      // An empty answer and an incompatible widget both count as nothing to show.
      report(isUsable && Object.keys(answer).length > 0);
      if (!isUsable) setTaken({});
      else if (next && shownId !== undefined && shownId !== next.id) setIncoming(answer);
      else setTaken(answer);
    };
    getActionWidget([APP_PREV_YEAR, APP_CURR_YEAR]).then(
      ({ data }) => {
        // An answer that arrives after blur or a change of year is dropped, as it was meant for an
        // earlier state.
        if (isSuperseded) return;
        receive(data);
        if (data[APP_PREV_YEAR]?.id === ACTION_WIDGETS.IRSApprovedTaxReturns) turnYearOnceFiled();
      },
      // What is shown stays.
      () => undefined,
    );
    return () => {
      isSuperseded = true;
    };
  }, [isFocused, appYear, shownId, turnYearOnceFiled]);

  const takeIncoming = useCallback(() => {
    // Without a waiting answer there is nothing to move, and the shown one stays.
    if (!incoming) return;
    setTaken(incoming);
    setIncoming(undefined);
  }, [incoming]);

  return {
    appYear,
    widget: widget?.header?.title ? widget : undefined,
    incomingTitle: incoming?.[appYear]?.header.title,
    takeIncoming,
  };
};
