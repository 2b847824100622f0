/*
 * Wraps a screen so that each mount posts its name to the backend, while the screen renders at
 * once with its props unchanged.
 */
import { type ComponentType, useEffect } from 'react';
import type { VisitedScreenName } from '@/constants/events';
import { postUserVisitedScreenAction } from '@/services/actions/appData';
import { captureSentryException } from '@/services/analytics/sinks';
import { dispatch } from '@/store/storeRef';

/** A screen that the backend remembers having been visited; it waits for nothing. */
export const withPostScreenVisited =
  <Props extends object>(
    Screen: ComponentType<Props>,
    name: VisitedScreenName,
  ): ComponentType<Props> =>
  (props) => {
    useEffect(() => {
      // A failure is reported and goes no further; the next mount posts again.
      dispatch(postUserVisitedScreenAction(name)).catch((error) =>
        captureSentryException(error, `FailedToPostScreenVisited-${name}`),
      );
    }, []);
    return <Screen {...props} />;
  };
