import type { sliceReducers } from './sliceReducers';

type Reducers = typeof sliceReducers;
export type RootState = { [Name in keyof Reducers]: ReturnType<Reducers[Name]> };
