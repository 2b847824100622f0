/*
 * Shows a loader while `openPage` looks for the token, which ends with this screen replaced or
 * left.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { openPage } from './data/openPage';

/** Stands only for as long as it takes to find the session's token. */
export const DynamicDeeplinkWebViewRedirect = ({
  navigation,
  route,
}: ScreenProps<'DynamicDeeplinkWebViewRedirect'>) => {
  const isFocused = useIsFocused();
  // The effect runs again whenever focus or parameters change. The ref keeps a second run from
  // starting another token search and another reset, and setting it causes no render.
  const hasBegun = useRef(false);
  useBackHandler();
  useEffect(() => {
    if (!isFocused || hasBegun.current) return;
    hasBegun.current = true;
    void openPage(navigation, route.params);
  }, [isFocused, navigation, route.params]);
  return <LoadingOverlay overlay={false} isVisible screen="DynamicDeeplinkWebViewRedirect" />;
};
