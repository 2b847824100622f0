/*
 * Shows a welcome for a moment and then moves the levels machine on by itself. The timer starts
 * when the screen gains focus and is cleared when it loses it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLevelsSubscriber } from '@/flows/levels';
import { Text } from '@/kit/Text';
import { logDebugEvent } from '@/services/analytics/events';
import { GreetingClip } from '../GreetingClip';

const SHOWN_FOR_MS = 1500;

/** Greets someone whose names are known from the sign-in. */
export const DummyEnterName = () => {
  const { send } = useLevelsSubscriber();
  // The timer reads `send` through this ref, so the focus callback can stay the same across
  // renders and a new `send` does not restart the wait.
  const latestSend = useRef(send);
  latestSend.current = send;
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => {
        logDebugEvent({ short_desc: 'DummyEnterNameNavigateForward' });
        latestSend.current('ENTER_NAME_SUCCESS');
      }, SHOWN_FOR_MS);
      return () => clearTimeout(timer);
    }, []),
  );
  return (
    <GreetingClip>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        Welcome!
      </Text>
    </GreetingClip>
  );
};
