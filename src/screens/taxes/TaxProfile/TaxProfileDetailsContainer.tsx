/*
 * Connects the tax profile screen to the store, analytics and navigation. Summary reloads the
 * profile and the itemized data whenever the selected year changes, while TaxProfileDetails draws
 * what the store holds. An edit comes back from a card as a section, is logged, and then opens
 * that section's route. The state of the expense analysis comes from TaxProfileContext, whose
 * default is idle.
 */
import { useContext, useEffect } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { AppNavigation } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { fetchItemizedData } from '@/services/transactions/loads';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { reloadTaxProfileOfYear } from '@/taxProfile/backendActions';
import { TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';
import { TAX_PROFILE_FLOW } from '@/taxProfile/sections';
import type { SectionEditTarget } from './cards';
import { InfoBanner } from './components/InfoBanner';
import { isPrevYearToFile } from './data/filingSeason';
import { TAX_PROFILE_SECTION_ROUTE_MAP } from './data/sectionRoutes';
import type { TaxProfileScreens } from './flow';
import { TaxProfileContext } from './TaxProfileContext';
import { TaxProfileDetails } from './TaxProfileDetails';

type Props = { navigation: AppNavigation<TaxProfileScreens> };

/**
 * The text says "above" because this is rendered as the header of the content, below the bar that
 * holds the year control.
 */
const FilingSeasonHint = () => (
  <InfoBanner
    color={themeColor.velmorOrange}
    text={`Select ${APP_PREV_YEAR} above to complete your profile for that year’s tax filing.`}
  />
);

const Summary = ({ navigation }: Props) => {
  const appYear = useSelector((state) => state.appYear);
  // useSelector has to stay on the left of &&. On the right it would be skipped whenever the first
  // condition is false, and React needs the same hooks in the same order at each render.
  const showsHint = useSelector(isPrevYearToFile) && appYear === APP_CURR_YEAR;
  const { reanalysingExpenseStatus } = useContext(TaxProfileContext);

  // Runs on mount and again for each newly selected year.
  useEffect(() => {
    // What the store holds stays when one of them fails.
    dispatch(reloadTaxProfileOfYear(appYear)).catch(() => {});
    // Started without waiting for the profile, so a slow or failed reload does not hold it back.
    void dispatch(fetchItemizedData({ appYear }));
  }, [appYear]);

  const edit = ({ section, taxProfileFlow }: SectionEditTarget) => {
    logClickEvent({
      short_desc: 'edit_tax_profile',
      text: 'Edit',
      type: CLICK_EVENT_TYPE.TERTIARY,
      extraParams: { section },
      platformsInfo: { uxcam: true, firebase: false },
    });
    // The flow travels with the route, so the editor can tell where it was opened from.
    navigation.navigate(TAX_PROFILE_SECTION_ROUTE_MAP[section], { taxProfileFlow });
  };

  return (
    <TaxProfileDetails
      showProgressBar
      showPreviewCards
      showSwitchYear
      navigation={navigation}
      reanalysingExpenseStatus={reanalysingExpenseStatus}
      taxProfileFlow={TAX_PROFILE_FLOW.TAX_PROFILE_DETAILS}
      renderHeaderComponent={() => (showsHint ? <FilingSeasonHint /> : null)}
      onPressEdit={edit}
    />
  );
};

/** The tax profile as the home and the menu open it. */
export const TaxProfileDetailsContainer = ({ navigation }: Props) => (
  <TaxProfileGate navigation={navigation} middleTitle={TAX_PROFILE_NAV_TITLE}>
    <Summary navigation={navigation} />
  </TaxProfileGate>
);
