// biome-ignore lint/style/noRestrictedImports: everybody else gets the hook from here
import { useSelector as useSelectorOfAnyStore } from 'react-redux';
import type { RootState } from './rootState';

export const useSelector = useSelectorOfAnyStore.withTypes<RootState>();
