import { type DependencyList, useCallback, useEffect, useRef, useState } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';

type QueryState<Body> = {
  /** True until the first reply, and again after each `reLoad` or change of the dependencies. */
  isLoading: boolean;
  /** True while any request is under way, also one in the background. */
  isFetching: boolean;
  /**
   * The last body that arrived; it stays while the same is asked for again, and when that fails, but
   * not once a dependency has changed.
   */
  data?: Body;
  error?: unknown;
};

const FIRST = { isLoading: true, isFetching: true, data: undefined, error: undefined };

/**
 * For screens that load data of their own. Asks at the mount and whenever a dependency changes. Of
 * several requests under way only the newest counts, in whatever order the replies come.
 */
export const useQuery = <Reply extends { data: unknown }>(
  options: { queryFn: () => Promise<Reply> },
  dependencies: DependencyList = [],
) => {
  type State = QueryState<Reply['data']>;
  const [state, setState] = useState<State>(FIRST);
  const latest = useRef(options.queryFn);
  latest.current = options.queryFn;
  const newest = useRef(0);

  const run = useCallback(async (change?: Partial<State>) => {
    newest.current += 1;
    const own = newest.current;
    setState((before) => ({ ...before, ...change, isFetching: true, error: undefined }));
    const settle = (result: Partial<State>) => {
      if (own === newest.current)
        setState((before) => ({ ...before, ...result, isLoading: false, isFetching: false }));
    };
    try {
      const reply = await latest.current();
      settle({ data: reply.data });
      return reply;
    } catch (error) {
      settle({ error });
      return undefined;
    }
  }, []);

  /** In the background: what is shown stays. Never rejects. */
  const reFetch = useCallback(() => run(), [run]);
  /** As at the first visit, with the loader. Never rejects. */
  const reLoad = useCallback(() => run({ isLoading: true }), [run]);

  useEffect(() => {
    void run({ isLoading: true, data: undefined });
    return () => {
      newest.current += 1;
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the query depends on
  }, dependencies);

  const hasFailed = state.error !== undefined;
  /** For a `VelmorScreen` that has nothing to show without the data. */
  const overlayProps = {
    overlayType: hasFailed ? OVERLAY_TYPE.ERROR : OVERLAY_TYPE.LOADING,
    isVisible: state.isLoading || hasFailed,
    buttonTitle: 'Retry',
    onButtonPress: reLoad,
  };
  return { ...state, reFetch, reLoad, overlayProps };
};
