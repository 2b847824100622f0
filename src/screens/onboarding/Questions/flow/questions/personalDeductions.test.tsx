/*
 * Renders the personal deductions question with an empty answer, opens its sheet through the ref
 * and presses four options in turn. Both callbacks are then held against one list of calls, so the
 * saved answer and the category count must be reported with the same arguments and in the same
 * order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { makeMutable } from 'react-native-reanimated';
import type { QuestionSheet } from '../types';
import { QuestionPersonalDeductionsRevamp } from './PersonalDeductions';

test('"None of the above" stands alone among the personal deductions', () => {
  const saveAnswerToLocal = jest.fn();
  const calculateCategoryCount = jest.fn();
  const sheet = createRef<QuestionSheet>();
  render(
    <QuestionPersonalDeductionsRevamp
      answer={[]}
      currentQuestionIndex={0}
      bottomSheetRefs={{ current: [sheet] }}
      lottieTranslateXRefs={[makeMutable(0)]}
      backGroundGlow={makeMutable(0)}
      totalDeductionsCount={0}
      {...{ saveAnswerToLocal, calculateCategoryCount }}
    />,
  );
  expect(screen.queryByRole('checkbox')).toBeNull();
  act(() => sheet.current?.snapToIndex(0));
  const answers = [
    ['Student loans', ['Student Loan']],
    ['Child care', ['Student Loan', 'Childcare']],
    ['None of the above', ['None of the above']],
    ['Medical', ['Medical']],
  ] as const;
  // The presses share one render, so each starts from the selection the previous one left: child
  // care joins student loans, "None of the above" replaces both, and "Medical" in turn replaces
  // that.
  for (const [name] of answers) fireEvent.press(screen.getByRole('checkbox', { name }));
  const expected = answers.map(([, answer]) => [30, answer]);
  expect(saveAnswerToLocal.mock.calls).toEqual(expected);
  expect(calculateCategoryCount.mock.calls).toEqual(expected);
});
