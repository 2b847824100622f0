import { persistor, store } from '.';
import { sliceReducers } from './sliceReducers';

test('starts', async () => {
  await persistor.restored;
  expect(Object.keys(store.getState())).toEqual(Object.keys(sliceReducers));
  expect(Object.keys(sliceReducers)).toHaveLength(52);
});
