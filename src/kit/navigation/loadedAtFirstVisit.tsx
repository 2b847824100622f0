import { type ReactNode, Suspense, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { themeColor } from '@/kit/theme';
import type { AnyScreen } from './types';

type Code = { Screen?: AnyScreen; load: () => Promise<void> };

const quiet = <View style={{ flex: 1, backgroundColor: themeColor.onbRevampBgColor }} />;

type VisitedProps = { code: Code; screenProps: object; placeholder: ReactNode };

const Visited = ({ code, screenProps, placeholder }: VisitedProps) => {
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
  if (!Screen) return placeholder;
  return (
    <Suspense fallback={placeholder}>
      <Screen {...screenProps} />
    </Suspense>
  );
};

const visitOf =
  (code: Code, placeholder: ReactNode): AnyScreen =>
  (props) => <Visited code={code} screenProps={props} placeholder={placeholder} />;

/**
 * A screen whose code comes with its first visit, or earlier by `preload`. React's `lazy` would do,
 * but what had to wait for code it shows no sooner than 300 ms after the empty place.
 */
export const loadedAtFirstVisit = (
  load: () => Promise<{ default: AnyScreen }>,
  placeholder: ReactNode = quiet,
) => {
  const code: Code = {
    load: async () => {
      code.Screen ??= (await load()).default;
    },
  };
  return { component: visitOf(code, placeholder), preload: code.load };
};
