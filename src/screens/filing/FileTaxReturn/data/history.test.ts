/*
 * Checks the routes that the filing history writes, against a hand-made navigation state and a
 * mocked dispatch. The helper runs one change and returns the resulting routes, after making sure
 * that the reset targets the inner stack and ends on its last route.
 */
import type { AppNavigation } from '@/kit/navigation/types';
import type { FileTaxScreen } from '../flow';
import { createFilingHistory, type FilingHistory } from './history';

const after = (steps: FileTaxScreen[], change: (history: FilingHistory) => void) => {
  // The keys tell old from new: "-1" in a result means an open route was kept, a bare name that it
  // was created.
  const routes = steps.map((name) => ({ name, key: `${name}-1` }));
  const state = { key: 'stack', index: routes.length - 1, routes };
  const dispatch = jest.fn();
  const root = {
    // The steps are known from the start, so the change is dispatched at once and not in a
    // microtask.
    getState: () => ({ routes: [{ key: 'home' }, { key: 'filing', state }] }),
    dispatch,
  } as unknown as AppNavigation;
  change(createFilingHistory(root, 'filing', () => 'FileTaxProgressStatus'));
  const [{ payload, target }] = dispatch.mock.calls[0];
  expect([target, payload.index]).toEqual(['stack', payload.routes.length - 1]);
  return payload.routes.map(({ name, key }: { name: string; key?: string }) => key ?? name);
};

test('what is done leaves with the next step, and the start takes the place of an empty history', () => {
  const ofLink: FileTaxScreen[] = ['FileTaxReturnLinkAccount'];
  expect(after(ofLink, ({ open }) => open(['FileTaxFinishReview'], ofLink))).toEqual([
    'FileTaxProgressStatus',
    'FileTaxFinishReview',
  ]);
  expect(after(ofLink, ({ remove }) => remove(ofLink))).toEqual(['FileTaxProgressStatus']);
});

test('a step that is open already is gone back to', () => {
  const steps: FileTaxScreen[] = [
    'FileTaxReturnIntro',
    'FileTaxFinishReview',
    'StandardDeductions',
  ];
  // The step at index 1 is found, so the one above it is dropped and nothing is added.
  expect(after(steps, ({ open }) => open(['FileTaxFinishReview']))).toEqual([
    'FileTaxReturnIntro-1',
    'FileTaxFinishReview-1',
  ]);
});
