/*
 * Draws the root of the app and ties its start to the life of the root component. Root holds a
 * view, whose changes redraw, and the app record, made once and passed to navigation, updates and
 * start-up code, which can change its fields without a redraw. The effects in Root run even while
 * nothing is drawn, and they report back through app.setView. Once the view and the store agree
 * that the app is ready, Content appears; before that there is either nothing or the remote
 * configuration overlay.
 */
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { isTapHeld, notePress } from '@/kit/Layers';
import { type SnackbarProps, withSnackbar } from '@/kit/Snackbar';
import { ToastBarProvider } from '@/kit/ToastBar';
import { PressShield } from '@/platform/pressShield';
import { LocalBankSheetHost } from '@/screens/banks/BankLinking/LocalBankSheet';
import { watchYearLook } from '@/services/actions/yearLook';
import { LogOutDialog } from '@/shared/LogOutDialog';
import { useSelector } from '@/store/useSelector';
import { RemoteConfigOverlay } from '../BucketOverlay';
import { areAllBucketIdsSet } from '../buckets/resolution';
import { ClockDialog } from '../shell/ClockDialog';
import { CodepushUpdateScreen } from '../shell/CodepushUpdateScreen';
import { ErrorBoundary } from '../shell/ErrorBoundary';
import { watchClock } from './clockWatch';
import { onSubmitRemoteConfigModal } from './experiments';
import { type AppFields, type AppView, createAppFields, initialView } from './fields';
import { Navigation } from './Navigation';
import { guardAgainstOffline } from './offlineGuard';
import { endRefusedSessions } from './sessionGuard';
import { hideSplashScreen } from './splash';
import { startApp } from './start';
import { showPostponedUpdate } from './updates';

/** Nothing of the app shows before it knows where the user stands and which variants to show. */
const useIsReadyToRender = (app: AppFields, view: AppView) => {
  const areBucketsSet = useSelector((state) => areAllBucketIdsSet(state.bucketInfo));
  // The field on app causes no redraw when it changes. The first foreground also dispatches this
  // fact to the store, and that is what makes the component look again.
  const wasInForeground = useSelector((state) => state.app.appInForegroundAtleastOnce);
  return (
    view.levelsReachedDone &&
    areBucketsSet &&
    !view.showRemoteConfigModal &&
    (wasInForeground || app.appInForegroundAtleastOnceLocal)
  );
};

/**
 * A component of its own, so that a change of codepushAllowRestart redraws only this. It is
 * mounted inside Content, so a postponed update cannot show before the app is ready.
 */
const PostponedUpdate = ({ app }: { app: AppFields }) => {
  const mayRestart = useSelector((state) => state.app.codepushAllowRestart);
  useEffect(() => {
    if (mayRestart) showPostponedUpdate(app);
  }, [app, mayRestart]);
  return null;
};

/**
 * Effects run after the commit, so the splash screen goes only once the overlay or the content is
 * mounted. When one replaces the other, this keeps its place in the tree and does not run again.
 */
const SplashEnd = ({ app }: { app: AppFields }) => {
  useEffect(() => hideSplashScreen(app), [app]);
  return null;
};

const Content = ({ app, view }: { app: AppFields; view: AppView }) => {
  const userId = useSelector((state) => state.profile.id);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <PressShield onPress={notePress} isHeld={isTapHeld}>
        <ErrorBoundary id={userId}>
          <ToastBarProvider>
            <CodepushUpdateScreen
              overlayType={view.codepushOverlayType}
              setCodepushOverlayType={(codepushOverlayType) => app.setView({ codepushOverlayType })}
            />
            <Navigation app={app} navigationRef={view.navigationRef} />
            <LocalBankSheetHost />
            <LogOutDialog />
            <ClockDialog isClockWrong={view.isClockWrong} />
          </ToastBarProvider>
        </ErrorBoundary>
      </PressShield>
      <PostponedUpdate app={app} />
    </SafeAreaProvider>
  );
};

const Root = ({ snackbarShowMessage, closeSnackbar }: SnackbarProps) => {
  const [view, setView] = useState(initialView);
  // The initialiser runs for the first render only, so the record keeps its identity and effects
  // that depend on it do not restart. Merging into the previous view lets two changes in one tick,
  // such as levelsReachedDone and isClockWrong, both survive.
  const [app] = useState(() =>
    createAppFields((change) => setView((before) => ({ ...before, ...change }))),
  );
  const isReady = useIsReadyToRender(app, view);

  // The effects stand above the early return because React needs the same hooks on each render,
  // and because the start itself must run while there is nothing to draw.
  useEffect(
    () => guardAgainstOffline({ show: snackbarShowMessage, close: closeSnackbar }),
    [snackbarShowMessage, closeSnackbar],
  );
  useEffect(endRefusedSessions, []);
  useEffect(watchYearLook, []);
  useEffect(() => watchClock(() => app.setView({ isClockWrong: true })), [app]);
  // Effects of one component run in the order written, so the guards and watchers above are set up
  // before the start begins.
  useEffect(() => startApp(app), [app]);

  // The splash screen stays for as long as there is nothing to show.
  if (!isReady && !view.showRemoteConfigModal) return null;
  // Without isReady this point is reached only while the modal is open, and an open modal keeps
  // isReady false, so the overlay and the content are never drawn together.
  return (
    <>
      <StatusBar barStyle="light-content" />
      {isReady ? (
        <Content app={app} view={view} />
      ) : (
        <RemoteConfigOverlay onSubmit={(values) => onSubmitRemoteConfigModal(app, values)} />
      )}
      <SplashEnd app={app} />
    </>
  );
};

export const App = withSnackbar(Root);
