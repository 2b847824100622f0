/*
 * Keeps the bucket values a tester is editing and derives from them what the form shows. The state
 * starts from the remote config defaults, and on each render `ROWS` is combined with it into
 * titles, descriptions, validity and visibility. A value is valid when its row lists it as a
 * choice.
 */
import { useState } from 'react';
import { ONB_BUCKET_ID } from '@/constants/buckets';
import type { BucketKey } from '@/store/buckets';
import { getRemoteConfigDefaultValues } from '../buckets/resolution';

/**
 * '' stands for a field that has been emptied, which keeps it apart from the real choice 0.
 */
type Value = number | '';
type Values = Record<BucketKey, Value>;
type Row = {
  id: BucketKey;
  title: string;
  /** What a tester may choose; a bucket may know more values than these. */
  choices: Readonly<Record<number, string>>;
  /** Asked for only while the onboarding bucket does not decide it. */
  isOnboarding?: true;
};

/**
 * Shared by the rows `askAI` and `cpaReport`, so a change here alters both.
 */
const asking = { 0: 'use Modal for asking CPA directly', 1: 'use bottom sheet for ChatGPT' };

/**
 * Has a name of its own because the hook compares rows with it by identity to keep it off the
 * screen. It stays in `ROWS`, so its value is still checked.
 */
const ONBOARDING: Row = {
  id: 'onbBucketId',
  title: 'Onboarding flow',
  choices: { 0: 'use sub onb buckets', 6: 'onb revamp', 14: 'no intent' },
};

/**
 * The order here is the order on the screen. Adding a choice also widens what counts as valid, as
 * the texts and the check share one table.
 */
const ROWS: readonly Row[] = [
  ONBOARDING,
  {
    id: 'preSignupBucketId',
    title: 'Pre signup flow',
    choices: {
      6: 'onb revamp',
      11: 'no intent',
      12: 'webview onboarding',
      13: 'sign up as first screen',
    },
    isOnboarding: true,
  },
  {
    id: 'connectStatementBucketId',
    title: 'Connect statement flow',
    choices: { 6: 'onb revamp', 8: 'bank search', 11: 'sign up as first screen' },
    isOnboarding: true,
  },
  {
    id: 'postPlaidBucketId',
    title: 'Post plaid flow',
    choices: { 4: 'onb revamp' },
    isOnboarding: true,
  },
  { id: 'gtsBucketId', title: 'GTS flow', choices: { 3: 'onb revamp' }, isOnboarding: true },
  {
    id: 'plaidDropOffBucketId',
    title: 'Plaid drop off flow',
    choices: { 3: 'Improve account link' },
  },
  {
    id: 'referAndEarnSwitch',
    title: 'Refer and Earn Switch',
    choices: { 0: 'refer and earn will be off', 1: 'refer and earn will be on' },
  },
  {
    id: 'referAndEarnExperimentBucketId',
    title: 'Refer and Earn Experiment',
    choices: {
      0: 'to web + copies Friends',
      1: 'to app + copies Friends',
      2: 'to web + copies solo',
      3: 'to app + copies solo',
    },
  },
  { id: 'askAI', title: 'Ask AI Enabled', choices: asking },
  { id: 'cpaReport', title: 'CPA report Enabled', choices: asking },
  {
    id: 'cpaReviewExpensesExperimentBucketId',
    title: 'CPA Review Expenses Experiment',
    choices: { 0: 'schedule expense review call', 1: 'send expense report' },
  },
  {
    id: 'possibleFlowExperiment',
    title: 'Possible flow',
    choices: { 0: 'With later and CPA', 1: 'With unsure' },
  },
  {
    id: 'taxCalculatorSwitch',
    title: 'Tax calc switch',
    choices: { 0: 'Tools calculator off', 1: 'Tools calculator on' },
  },
];

type Options = { onSubmit: (values: Record<BucketKey, number>) => void };

export const useRemoteConfigOverlay = ({ onSubmit }: Options) => {
  // Passed uncalled, so React asks for the defaults only for the first render.
  const [values, setValues] = useState<Values>(getRemoteConfigDefaultValues);
  const asksForOnboarding = values.onbBucketId === ONB_BUCKET_ID.OFF;

  const inputData = ROWS.map((row) => {
    const value = values[row.id];
    // For `preSignupBucketId`, 6 gives "onb revamp" and is valid, while 7 finds nothing and is
    // invalid.
    const description = value === '' ? undefined : row.choices[value];
    return {
      id: row.id,
      title: row.title,
      description,
      value,
      isValid: description !== undefined,
      // Builds on the latest state rather than on this render's `values`, so two edits in quick
      // succession both survive.
      onSetInputText: (next: Value) => setValues((before) => ({ ...before, [row.id]: next })),
      isVisible: row !== ONBOARDING && (!row.isOnboarding || asksForOnboarding),
    };
  });
  // The index fits both lists because `inputData` is mapped from `ROWS` without filtering. While
  // the onboarding bucket decides the flow, an unlisted value in `postPlaidBucketId`, for
  // instance, does not block the button.
  const isAskedFor = (index: number) => !ROWS[index].isOnboarding || asksForOnboarding;

  return {
    inputData,
    areAllInputsValid: inputData.every(({ isValid }, index) => isValid || !isAskedFor(index)),
    // The cast holds only if the caller allows the press while `areAllInputsValid` is true: an
    // emptied field would still carry ''.
    onPrimaryButtonPress: () => onSubmit(values as Record<BucketKey, number>),
  };
};
