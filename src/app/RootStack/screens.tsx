import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteRegistration } from '@/common/navigation/types';
import { themeColor } from '@/common/theme';

import { registrations } from '../routes';
import { PlannedScreen } from './PlannedScreen';

const loadedAtFirstVisit = (load: NonNullable<RouteRegistration['load']>): ComponentType<any> => {
  const Screen = lazy(load);
  return (props) => (
    <Suspense fallback={<View style={styles.quiet} />}>
      <Screen {...props} />
    </Suspense>
  );
};

/** The routes with their screens, made once: a new component would mount its screen anew. */
export const screens = registrations.map((route) => ({
  ...route,
  component: route.load ? loadedAtFirstVisit(route.load) : PlannedScreen,
}));

const styles = StyleSheet.create({
  quiet: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
});
