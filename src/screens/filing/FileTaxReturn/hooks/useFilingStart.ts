/*
 * Decides on which step a filing opens. It loads the initiated flag and the status together, then
 * weighs the route's params against the year selected in the app. The result stays null until
 * then, and a failed load still leads to a step.
 */
import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/kit/navigation/types';
import { useEffectEvent } from '@/platform/effectEvent';
import { captureSentryException } from '@/services/analytics/sinks';
import { getTaxFilingInitiated } from '@/services/api/taxEngine';
import { getState } from '@/store/storeRef';
import type { Filing } from '../data/filing';
import { TAX_FILING_YEAR } from '../data/vocabulary';
import type { FileTaxScreen } from '../flow';

type Options = ScreenProps<'FileTaxReturn'> & {
  filing: Filing;
  fetchStatus: () => Promise<unknown>;
  selectFilingYear: (step: FileTaxScreen) => boolean;
};

/** Finds out, when the filing opens, how far it is; null until it is known where it begins. */
export const useFilingStart = ({ navigation, route, filing, ...options }: Options) => {
  const [initialRoute, setInitialRoute] = useState<FileTaxScreen | null>(null);

  const load = async () => {
    try {
      // If either request fails, the initiated flag is not set and the load counts as failed.
      const [{ data }] = await Promise.all([
        getTaxFilingInitiated({ app_year: TAX_FILING_YEAR }),
        options.fetchStatus(),
      ]);
      filing.setInitiated(Boolean(data));
      return true;
    } catch (error) {
      captureSentryException(error, 'FileTaxReturnError');
      return false;
    }
  };

  const begin = (hasLoaded: boolean) => {
    // The copy turns missing params into an empty object.
    const params: { screen?: FileTaxScreen; doneLinkNewAccount?: boolean } = { ...route.params };
    // A requested screen wins over the return from linking. Without either there is no target, and
    // the year is only compared, not switched.
    const target = params.screen ?? (params.doneLinkNewAccount && 'FileTaxReturnLinkAccount');
    const isYearSelected = target
      ? options.selectFilingYear(target)
      : getState().appYear === TAX_FILING_YEAR;
    // The navigator would open the target, whatever its initial route is.
    if (!isYearSelected && params.screen)
      navigation.dispatch({
        ...CommonActions.setParams({ screen: undefined, params: undefined }),
        source: route.key,
      });
    // When the year could not be selected, the question about it comes first, whatever was
    // requested.
    setInitialRoute(isYearSelected ? filing.getFileTaxStartingRoute() : 'FiledTaxesPrevYear');
    // Going on by itself after linking needs a successful load and the right year; otherwise
    // people stay on the starting step.
    if (hasLoaded && params.doneLinkNewAccount && isYearSelected) filing.gotoPossibleFlow();
  };

  const start = useEffectEvent(() => {
    // Closing the filing before the answers arrive keeps begin from setting a route or navigating.
    let isOpen = true;
    void load().then((hasLoaded) => isOpen && begin(hasLoaded));
    return () => {
      isOpen = false;
    };
  });
  useEffect(() => start(), []);

  return initialRoute;
};
