import { useSelector as useSelectorOfAnyStore } from 'react-redux';
import type { RootState } from './rootState';

export const useSelector = useSelectorOfAnyStore.withTypes<RootState>();
