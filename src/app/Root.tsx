import { type ReactNode, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { persistor, store } from '@/store';
import { App } from './App';
import { startReporting } from './App/crashReports';
import { SavedStateGuard } from './App/SavedStateGuard';
import { ScreenSwitcher } from './ScreenSwitcher';
import { showReportsToDevelopers, silenceConsole } from './silenceConsole';

startReporting();
showReportsToDevelopers();

/** Lets nothing read the store before the saved state is in it. */
const RestoredState = ({ children }: { children: ReactNode }) => {
  const isRestored = useSyncExternalStore(
    persistor.subscribe,
    persistor.isRestored,
    persistor.isRestored,
  );
  if (isRestored) return children;
  return (
    <View style={styles.loading}>
      <ActivityIndicator size="large" color="#0000ff" />
    </View>
  );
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

const styles = StyleSheet.create({
  loading: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
