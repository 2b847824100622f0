/*
 * Prepares the app while the module loads, with crash reporting first and the splash kept up, and
 * then nests the store, the restored state and its guard around App.
 */
import { type ReactNode, useSyncExternalStore } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { keepSplash } from '@/platform/splash';
import { forgetDeletedInstallation } from '@/services/storage/authToken';
import { persistor, store } from '@/store';
import { App } from './App';
import { startReporting } from './App/crashReports';
import { SavedStateGuard } from './App/SavedStateGuard';
import { ScreenSwitcher } from './ScreenSwitcher';
import { showReportsToDevelopers, silenceConsole } from './silenceConsole';

startReporting();
showReportsToDevelopers();
keepSplash();
// Not awaited: rendering starts without waiting for it.
if (Platform.OS !== 'web') void forgetDeletedInstallation();

/** Lets nothing read the store before the saved state is in it. */
const RestoredState = ({ children }: { children: ReactNode }) => {
  // Renders again when the persistor reports a change. The third argument is the snapshot for
  // server rendering, and the same function serves there.
  const isRestored = useSyncExternalStore(
    persistor.subscribe,
    persistor.isRestored,
    persistor.isRestored,
  );
  return isRestored ? children : null;
};

export const Root = () => {
  silenceConsole();
  return (
    <ScreenSwitcher>
      <Provider store={store}>
        <RestoredState>
          <SavedStateGuard>
            <App />
          </SavedStateGuard>
        </RestoredState>
      </Provider>
    </ScreenSwitcher>
  );
};
