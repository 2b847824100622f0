import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useWhenInFront } from '@/kit/hooks';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { dispatch, getState } from '@/store/storeRef';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';
import { useMissingInformationContext } from './MissingInformationContext';

export const SCREEN = 'add_missing_details';

/** Looks once for what is missing, among the newest answers. Tells whether there is a list to show. */
export const useMissingList = () => {
  const { appFlow, onDone, findMissing, setMissingInformation } = useMissingInformationContext();
  const whenInFront = useWhenInFront();
  const [isShown, setIsShown] = useState(false);
  const isPassed = useRef(false);

  const begin = useEffectEvent(() => {
    let hasLeft = false;
    const start = async () => {
      // Without a connection those known here must do.
      await dispatch(reloadTaxProfileOfYear(getState().appYear)).catch(() => {});
      if (hasLeft) return;
      const missing = findMissing();
      logInfoEvent({
        short_desc: SCREEN,
        screen: SCREEN,
        extraParams: {
          flow: appFlow,
          missing_sections: missing.map(({ section }) => section),
          missing_details: missing.map(({ missingFields }) => missingFields),
        },
      });
      setMissingInformation(missing);
      if (missing.length > 0) return setIsShown(true);
      whenInFront(() => {
        isPassed.current = true;
        onDone();
      });
    };
    void start();
    return () => {
      hasLeft = true;
    };
  });
  useEffect(() => begin(), []);

  // Whoever is led on at once sees no list, but somebody may come back.
  useFocusEffect(
    useCallback(() => {
      if (isPassed.current) setIsShown(true);
    }, []),
  );
  return isShown;
};
