/*
 * Checks that useFilingData keeps the newest status when two requests are answered in the reverse
 * order. The answers are held back by hand, so the test decides which request finishes first.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { answerRequests } from '@/services/api/testing';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { useFilingData } from './useFilingData';

const inApp = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

const filingAt = (id: number) => ({
  status_data: {
    completed_status_list: [],
    in_progress_status_data: { status: { id, display_name: '' }, sub_status_data: null },
    not_initiated_status_list: [],
  },
  tax_extension_data: { status: null },
  file_tax_return_data: { federal_returns: null, state_returns: null },
});

test('an answer that comes late does not take the place of a newer one', async () => {
  await startSession();
  // One resolver is kept for each request, in the order they come in: place 0 is the first
  // request, place 1 the second.
  const answers: ((data: object) => void)[] = [];
  answerRequests(() => new Promise((resolve) => answers.push((data) => resolve({ data }))));
  const { result } = renderHook(useFilingData, { wrapper: inApp });
  const requests = [1, 2].map(() => result.current.fetchAndSaveFileTaxFlowData());
  await waitFor(() => expect(answers).toHaveLength(2));
  // The second request is answered first, with step 8, and the first one afterwards, with step 7.
  // The late answer has number 1 while number 2 is already shown, so 8 has to stay.
  for (const [place, step] of [[1, 8] as const, [0, 7] as const])
    await act(async () => {
      answers[place](filingAt(step));
      await requests[place];
    });
  expect(result.current.pendingStatusData?.status.id).toBe(8);
});
