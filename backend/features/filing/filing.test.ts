import type { TaxFilingStatusData } from '../../../src/contract/records/taxFiling';
import { KNOWN_USER } from '../../scenarios';
import { startBackend } from '../../testing';

test('a filing begins with the first change, ends steps in their order and never goes back', async () => {
  const { get, send } = await startBackend().signIn(KNOWN_USER);
  const root = '/tax_engine/tax_filing_status';
  const isInitiated = () => get(`${root}/get_tax_filing_initiated/?app_year=2025`);
  const pending = async () => {
    const path = `${root}/get_tax_filing_data_v2/?app_year=2025`;
    const { status_data } = await get<TaxFilingStatusData>(path);
    const { status, sub_status_data } = status_data.in_progress_status_data ?? {};
    return [status?.id, sub_status_data?.in_progress_sub_status?.id];
  };
  const change = async (step?: number, part?: number) => {
    const body = {
      app_year: 2025,
      completed_return_status: step,
      completed_return_sub_status: part,
    };
    const { status } = await send('PATCH', `${root}/update_or_create_v2/`, body);
    return [status, ...(await pending())];
  };

  expect([await isInitiated(), ...(await pending())]).toEqual([false, 1, 1]);
  expect([await change(), await isInitiated()]).toEqual([[200, 1, 1], true]);
  expect(await change(1, 1)).toEqual([200, 1, 2]);
  expect(await change(3)).toEqual([200, 4, undefined]);
  expect(await change(2)).toEqual([200, 4, undefined]);
  expect(await change()).toEqual([200, 4, undefined]);
  expect(await change(7)).toEqual([400, 4, undefined]);

  const answer = { question_id: 15, answer: 'STANDARDIZE', years: [2025] };
  await send('POST', '/tax_engine/save_tax_profile_question_v2/', answer);
  expect(await pending()).toEqual([5, 3]);
});

test('only those who earn wages or have paid ahead are asked for their papers', async () => {
  const { get, send } = await startBackend().signIn(KNOWN_USER);
  const documentsWith = async (answers: Record<number, unknown>) => {
    const questions_data = Object.entries(answers).map(([id, answer]) => ({
      question_id: Number(id),
      answer,
    }));
    const path = '/tax_engine/save_tax_profile_question_bulk/';
    await send('POST', path, { years: [2025], questions_data });
    const { required_docs } = await get<TaxFilingStatusData>(
      '/tax_engine/tax_filing_status/get_tax_filing_data_v2/?app_year=2025',
    );
    return required_docs.slice(3);
  };
  const RECEIPTS = 'Receipts of estimated tax payments';
  expect(await documentsWith({ 11: ['Freelancing'] })).toEqual([RECEIPTS]);
  expect(await documentsWith({ 66: false, 67: { Oregon: false } })).toEqual([]);
  expect(await documentsWith({ 67: { Oregon: true } })).toEqual([RECEIPTS]);
  expect(await documentsWith({ 11: [], 67: { Oregon: false } })).toEqual(['W-2 forms']);
});
