/*
 * Lets a person check the tax profile before the calling flow goes on with it. The route's
 * parameters choose the sections, the texts and what happens at the end. An edit button opens the
 * section's editor with the same appFlow and middleTitle, so the editor keeps the title and flow
 * of the review. Continue logs the click and hands over to onDone.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { AppNavigation } from '@/kit/navigation/types';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { TAX_PROFILE_NAV_TITLE } from '@/taxProfile/editorTexts';
import { TAX_PROFILE_FLOW } from '@/taxProfile/sections';
import { REVIEW_TAX_PROFILE_ROUTE_MAP } from '../data/sectionRoutes';
import type { ReviewTaxProfileParams, ReviewTaxProfileScreens } from '../flow';
import { TaxProfileDetails } from '../TaxProfileDetails';
import { ReviewTaxProfileHeader } from './ReviewTaxProfileHeader';

type Props = {
  navigation: AppNavigation<ReviewTaxProfileScreens>;
  route: { params?: ReviewTaxProfileParams };
};

/**
 * Named like the event field, so that both events below can use the shorthand.
 */
const short_desc = 'review_tax_profile';

/** Shows the tax profile once more before another flow uses it. */
export const ReviewTaxProfile = ({ navigation, route }: Props) => {
  // What is not picked out by name ends up in texts and is spread into the header. A new parameter
  // that the header should not receive has to be named here. Without parameters everything is
  // undefined.
  const { appFlow, middleTitle, onDone, taxProfileSectionList, ...texts } = route.params ?? {};

  // Runs on each focus, so coming back from an editor logs another view. useCallback keeps the
  // effect stable; a new function on every render would log on every render.
  useFocusEffect(
    useCallback(() => {
      logInfoEvent({ short_desc, screen: 'ReviewTaxProfile', extraParams: { flow: appFlow } });
    }, [appFlow]),
  );
  // The click is logged before onDone, which may leave the screen. Without onDone the press is
  // just logged.
  const goOn = () => {
    logClickEvent({
      short_desc,
      text: 'Continue',
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { flow: appFlow },
    });
    onDone?.();
  };
  return (
    <TaxProfileGate navigation={navigation} middleTitle={middleTitle ?? TAX_PROFILE_NAV_TITLE}>
      <TaxProfileDetails
        navigation={navigation}
        middleTitle={middleTitle}
        renderHeaderComponent={() => <ReviewTaxProfileHeader {...texts} />}
        taxProfileFlow={TAX_PROFILE_FLOW.REVIEW_TAX_PROFILE}
        taxProfileSectionList={taxProfileSectionList}
        onPressEdit={({ section }) =>
          navigation.navigate(REVIEW_TAX_PROFILE_ROUTE_MAP[section], { appFlow, middleTitle })
        }
        buttonProperties={{
          buttonCase: BUTTON_GROUP.ONLY_PRIMARY,
          primaryButtonTitle: 'Continue',
          primaryButtonOnPress: goOn,
        }}
      />
    </TaxProfileGate>
  );
};
