/*
 * Gives a screen of the flow its data, click handlers and navigation. The route names the screen;
 * the store holds its template, its views and which view is chosen. Presses come back through the
 * handlers, which log them and then open the overlay or move on. Closing the overlay may choose
 * another view in the store, which renders the same screen with other content. Moves inside the
 * flow use the navigation stack, and moves past either end are sent as level events.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type {
  DynamicWebFlowScreenView,
  DynamicWebScreenView,
} from '@/contract/records/dynamicWebFlow';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import {
  logClickEvent,
  logDebugEvent,
  logInfoEvent,
  trackScreenOpen,
} from '@/services/analytics/events';
import { CTA_ACTION_TYPES, DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE } from '@/store/slices/dynamicWebFlow';
import { getCurrentAppYearTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { useLevelsSubscriber } from '../../levels';
import { calculateDeductionCategoryCountExperimentP } from '../../questions/deductionCategories';
import { updateDynamicWebFlowScreenView } from './data';

const FIRST_SCREEN = 'DynamicWebFlow';

export type DynamicWebFlowProps = ScreenProps<'DynamicWebFlow'>;

const clicks = {
  PRIMARY: 'DynamicWebFlowPrimaryClick',
  SECONDARY: 'DynamicWebFlowSecondaryClick',
  TERTIARY: 'DynamicWebFlowTertiaryClick',
} as const;

/**
 * The store may hold an empty flow, so each lookup tolerates a gap. Template type and view data
 * are then undefined, and the screen component draws a bare screen with a way back.
 */
const useScreenData = (name: string) => {
  const { data, cachedFiles, screenViews } = useSelector((state) => state.dynamicWebFlow);
  const currentScreenView = screenViews[name] ?? DYNAMIC_WEB_FLOW_SCREEN_VIEW_TYPE.firstView;
  const screen = data.screensData?.[name];
  return {
    dynamicScreens: data.dynamicScreens ?? [],
    flowName: data.flowName ?? '',
    cachedFiles,
    currentScreenView,
    currentScreenTemplateType: screen?.templateType,
    currentScreenViewData: screen?.[currentScreenView] as DynamicWebScreenView | undefined,
  };
};

export const useDynamicWebFlow = ({ navigation, route }: DynamicWebFlowProps) => {
  const { send } = useLevelsSubscriber();
  // The first screen can be opened without params; those pushed by `moveNext` carry their name.
  const name = route.params?.currentScreen ?? FIRST_SCREEN;
  const { dynamicScreens, currentScreenView, ...shown } = useScreenData(name);
  const { flowName, currentScreenTemplateType } = shown;
  const answers = useSelector(getCurrentAppYearTaxProfileDetails);
  const totalDeductionCategories = useMemo(
    () => calculateDeductionCategoryCountExperimentP(answers),
    [answers],
  );
  const [isOverlayVisible, setIsOverlayVisible] = useState(false);

  const currentScreenIndex = dynamicScreens.indexOf(name);
  const about = { flowName, currentScreenTemplateType, currentScreenView };
  const logMove = (short_desc: string) => {
    const extraParams = { ...about, totalDynamicScreens: dynamicScreens, currentScreenIndex };
    logDebugEvent({ short_desc, extraParams });
  };

  // A changed view is no new visit.
  const latestAbout = useRef(about);
  // The ref lets `reportVisit` read the newest details without depending on them. `about` is a new
  // object on each render, so as a dependency it would make the focus effect report a visit each
  // time.
  latestAbout.current = about;
  const reportVisit = useCallback(() => {
    trackScreenOpen(name);
    logInfoEvent({ short_desc: `Reached-${name}`, extraParams: latestAbout.current });
  }, [name]);
  useFocusEffect(reportVisit);

  const moveNext = () => {
    // An unlisted screen has index -1, and -1 + 1 would lead to the first screen, so it is treated
    // as the end instead. With two screens, index 0 leads to index 1, and index 1 finds no next.
    const next = currentScreenIndex < 0 ? undefined : dynamicScreens[currentScreenIndex + 1];
    if (next === undefined) {
      logMove('DynamicWebFlowMoveNextXState');
      send('GO_TO_SECURELY_LINK_EXPENSES');
    } else {
      logMove('DynamicWebFlowMoveNext');
      // `push` adds a new instance of this same route, so `goBack` returns to the earlier screen
      // with its state intact.
      navigation.push('DynamicWebFlow', { currentScreen: next });
    }
  };

  const onBackPress = () => {
    const { BACK } = CLICK_EVENT_TYPE;
    logClickEvent({ short_desc: 'DynamicWebFlowBack', type: BACK, extraParams: about });
    // Index 0 has no flow screen before it and -1 has no known place, so both leave the flow.
    if (currentScreenIndex > 0) {
      logMove('DynamicWebFlowMoveBack');
      navigation.goBack();
    } else {
      logMove('DynamicWebFlowMoveBackXState');
      send('PREV');
    }
  };
  useBackHandler(onBackPress);

  // Makes the handler for one button, anew on each render, so it works with the current view and
  // index. An action other than the two below is only logged.
  const handleClick = (type: keyof typeof clicks) => (text?: string, ctaActionType?: string) => {
    const extraParams = { ...about, ctaActionType };
    logClickEvent({ short_desc: clicks[type], text, type, extraParams });
    if (ctaActionType === CTA_ACTION_TYPES.OPEN_OVERLAY) setIsOverlayVisible(true);
    if (ctaActionType === CTA_ACTION_TYPES.MOVE_NEXT) moveNext();
  };

  const closeOverlay = (view?: DynamicWebFlowScreenView) => {
    // Stored under this screen's name, so other screens keep their own view.
    if (view) dispatch(updateDynamicWebFlowScreenView(name, view));
    setIsOverlayVisible(false);
  };

  return {
    ...shown,
    totalDeductionCategories,
    isOverlayVisible,
    closeOverlay,
    handlePrimaryClick: handleClick('PRIMARY'),
    handleSecondaryClick: handleClick('SECONDARY'),
    handleTertiaryClick: handleClick('TERTIARY'),
    onBackPress,
    moveNext,
  };
};

export type DynamicWebFlow = ReturnType<typeof useDynamicWebFlow>;

/**
 * Follows the hook's return type, so a value added there reaches the templates too. `templateData`
 * stands in for the view data once the screen component has found it to be defined.
 */
export type TemplateProps = Omit<
  DynamicWebFlow,
  'currentScreenTemplateType' | 'currentScreenViewData'
> & { templateData: DynamicWebScreenView };
