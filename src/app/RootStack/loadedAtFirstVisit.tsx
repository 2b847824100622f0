import { type ComponentType, Suspense, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { RouteRegistration } from '@/common/navigation/types';
import { themeColor } from '@/common/theme';

type Code = { Screen?: ComponentType<any>; load: () => Promise<void> };

const quiet = <View style={{ flex: 1, backgroundColor: themeColor.onbRevampBgColor }} />;

const Visited = ({ code, screenProps }: { code: Code; screenProps: object }) => {
  const [, showResult] = useState(false);
  useLayoutEffect(() => {
    if (code.Screen) return;
    let isOpen = true;
    code.load().then(
      () => isOpen && showResult(true),
      (error) => {
        // Thrown while drawing, it reaches the error boundary.
        const fail = () => {
          throw error;
        };
        if (isOpen) showResult(fail);
      },
    );
    return () => {
      isOpen = false;
    };
  }, [code]);

  const { Screen } = code;
  if (!Screen) return quiet;
  return (
    <Suspense fallback={quiet}>
      <Screen {...screenProps} />
    </Suspense>
  );
};

const visitOf =
  (code: Code): ComponentType<any> =>
  (props) => <Visited code={code} screenProps={props} />;

/**
 * A screen whose code comes with its first visit, or earlier by `preload`. React's `lazy` would do,
 * but what had to wait for code it shows no sooner than 300 ms after the empty place.
 */
export const loadedAtFirstVisit = (load: NonNullable<RouteRegistration['load']>) => {
  const code: Code = {
    load: async () => {
      code.Screen ??= (await load()).default;
    },
  };
  return { component: visitOf(code), preload: code.load };
};
