/*
 * Lets `plannedEditor` make the income editor from one sentence.
 */
import { plannedEditor } from '../shared';

export const EditIncomeDetails = plannedEditor('You will enter your income here.');
