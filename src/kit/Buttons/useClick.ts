import { useCallback, useEffect, useRef, useState } from 'react';
import { steadyNow } from '@/constants/helpers/timing';
import { logClickEvent } from '@/services/analytics/events';
import { createTries } from '@/services/notices';
import { isMeantForOlder } from '../Layers/newcomers';
import { useIsShimmering } from '../Shimmer';
import { PRESS_LOCK_MS } from './pressLock';

/** What a press is called in the analytics. */
export type ClickLogEvent = {
  shortDesc: string;
  screen?: string;
  extraParams?: Record<string, unknown>;
  [field: string]: unknown;
};

export type PressHandler<E = unknown> = (event: E) => unknown;

const visibleText = (title: unknown): string => {
  const parts = Array.isArray(title) ? title : [title];
  const texts = parts.filter((part) => typeof part === 'string' || typeof part === 'number');
  return texts.join(' ').trim();
};

/**
 * Every press of the app goes through here: one at a time, and none within half a second of the
 * last, so that an impatient second tap never does a thing twice.
 */
export const useClick = <E>(options: {
  logEvent?: ClickLogEvent;
  variant: string;
  title?: unknown;
  onPress?: PressHandler<E>;
  /** For choices, which may be changed again at once. */
  isChoice?: boolean;
}) => {
  const { logEvent, variant, title, onPress, isChoice = false } = options;
  const [loading, setLoading] = useState(false);
  const isShimmering = useIsShimmering();
  const running = useRef(false);
  const locked = useRef(false);
  const mounted = useRef(true);
  const [tries] = useState(createTries);
  const [cameAt] = useState(steadyNow);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const press = useCallback(
    async (event: E) => {
      if (running.current || locked.current || isShimmering || isMeantForOlder(cameAt)) return;
      const pressedAt = steadyNow();
      running.current = true;
      locked.current = true;
      if (logEvent) {
        logClickEvent({
          short_desc: logEvent.shortDesc,
          text: visibleText(title),
          type: variant,
          ...(logEvent.screen ? { screen: logEvent.screen } : {}),
          extraParams: logEvent.extraParams,
        });
      }
      const endTry = tries.begin();
      try {
        const result = onPress?.(event);
        // Only a handler that takes time shows a spinner: others would flicker.
        if (result instanceof Promise) {
          setLoading(true);
          await result;
          endTry();
        }
      } finally {
        running.current = false;
        if (mounted.current) {
          setLoading(false);
          const rest = isChoice ? 0 : PRESS_LOCK_MS - (steadyNow() - pressedAt);
          if (rest > 0) {
            timer.current = setTimeout(() => {
              locked.current = false;
            }, rest);
          } else locked.current = false;
        }
      }
    },
    [cameAt, isChoice, isShimmering, logEvent, onPress, title, tries, variant],
  );

  return { onPress: press, loading };
};
