/*
 * Puts the home screen together: a header, a scrolling body, and the widget, sheet and overlays
 * around them. The selectors and loading hooks run here, above HomeGate, so loading goes on while
 * the gate still holds the sections back. Three flags of growing strictness steer this work:
 * isOpen is plain navigation focus, isFocused also needs the expenses not to have failed, and
 * canLoad needs an internet connection as well. The visibility of the year sheet, the action
 * widget and the disclaimer is kept here because one child sets it and another part of the screen
 * reacts to it.
 */
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useContext, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { TabBarScrollContext } from '@/kit/navigation/TabBarScrollContext';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { ViewportScrollView } from '@/kit/Viewport';
import { getInitiails, getName } from '@/services/userName';
import { YearBottomSheet } from '@/shared/YearSwitcher';
import { useSelector } from '@/store/useSelector';
import { ActionWidget, WIDGET_HEIGHT } from './ActionWidget';
import { Header } from './components/Header';
import { HomeGate } from './components/HomeGate';
import { TaxDeductionDisclaimerOverlay } from './components/TaxDeductionDisclaimerOverlay';
import { getReadiness } from './data/readiness';
import { FinancialTrackerIntervention } from './FinancialTracker/FinancialTrackerIntervention';
import { useFinancialTrackerIntervention } from './FinancialTracker/useFinancialTrackerIntervention';
import { HomeOverlays } from './HomeOverlays';
import { HomeSections } from './HomeSections';
import { useFreshTotals } from './hooks/useFreshTotals';
import { useHomeLoads } from './hooks/useHomeLoads';
import { useHomeScreen } from './hooks/useHomeScreen';
import { useProfilePercentage } from './hooks/useProfilePercentage';

const HEADER_HEIGHT = 74;

/** The first thing a user sees every day. */
export const HomeScreen = () => {
  // HomeGate gets this plain focus instead of isFocused. The gate draws nothing without focus, and
  // isFocused turns false after a failure, so passing that one would hide the error message and
  // its Retry button.
  const isOpen = useIsFocused();
  // Whatever failed together with the expenses is loaded again together with them.
  const isFocused = useSelector((state) => getReadiness(state) !== 'failed') && isOpen;
  // What the connection has kept away comes as soon as it is back.
  const canLoad = useSelector((state) => state.internetStatus.isAvailable) && isFocused;
  // The ref comes from the context, so code outside this screen can reach the scroll view. If the
  // context holds nothing, the ref is undefined and the view is simply not attached.
  const scroll = useContext(TabBarScrollContext)?.homeScrollRef;
  const home = useHomeScreen(isFocused);
  // Other screens switch the year too, and rely on the home to load what belongs to it.
  const appYear = useSelector((state) => state.appYear);
  const { firstName } = useSelector(getName);
  const nameInitials = useSelector(getInitiails);
  const completePercentage = useProfilePercentage(canLoad, appYear);
  const cpaCount = useHomeLoads(isFocused, appYear);
  useFreshTotals(isFocused, appYear);
  const intervention = useFinancialTrackerIntervention(isFocused);

  const [showYearOption, setShowYearOption] = useState(false);
  const [isActionWidgetVisible, setIsActionWidgetVisible] = useState(false);
  // ActionWidget reports its own visibility, and this height then makes room for it in two places:
  // the scroll padding grows from 30 to 30 + WIDGET_HEIGHT, and the year sheet gets the same
  // amount as its bottom offset.
  const widgetHeight = isActionWidgetVisible ? WIDGET_HEIGHT : 0;
  // Summaries opens the disclaimer by calling this setter with true, and the overlay gets the same
  // setter as onChange. React keeps the setter's identity stable, so passing it directly gives the
  // memoised HomeSections no reason to render again.
  const [isDisclaimerOpen, setIsDisclaimerOpen] = useState(false);

  return (
    <SafeArea style={styles.screen}>
      <Header
        height={HEADER_HEIGHT}
        taxProfileCompletePercentage={completePercentage}
        nameInitials={nameInitials}
        firstName={firstName}
        currentYear={appYear}
        cpaCenterActionQueriesCount={cpaCount}
        onPressYear={() => setShowYearOption(true)}
      />
      <ViewportScrollView
        ref={scroll as Ref<ScrollView>}
        showsVerticalScrollIndicator={false}
        {...intervention.scrollProps}
        contentContainerStyle={[styles.content, { paddingBottom: 30 + widgetHeight }]}
      >
        <HomeGate isFocused={isOpen}>
          <HomeSections home={home} openDisclaimer={setIsDisclaimerOpen} />
        </HomeGate>
      </ViewportScrollView>
      <ActionWidget isFocused={canLoad} setActionWidgetVisible={setIsActionWidgetVisible} />
      <YearBottomSheet
        visible={showYearOption}
        onClose={() => setShowYearOption(false)}
        bottomOffset={widgetHeight}
        currentYearTitle={`${home.countCurrYear} possible transactions`}
        prevYearTitle={home.prevYearFiled ? 'N/A' : `${home.countPrevYear} possible transactions`}
      />
      <HomeOverlays
        home={home}
        isFocused={isFocused}
        isTrackerIntroduced={intervention.isFTInterventionVisible}
      />
      {intervention.isFTInterventionVisible ? (
        <FinancialTrackerIntervention
          onContinue={intervention.onContinue}
          onClose={intervention.onCloseFTIntervention}
        />
      ) : null}
      {isDisclaimerOpen ? <TaxDeductionDisclaimerOverlay onChange={setIsDisclaimerOpen} /> : null}
    </SafeArea>
  );
};

/**
 * Once ready, HomeGate and HomeSections add no view of their own, so the gap falls between the
 * single sections.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  content: { paddingHorizontal: 16, paddingTop: 12, gap: 28 },
});
