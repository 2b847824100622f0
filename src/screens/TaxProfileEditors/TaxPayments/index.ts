/*
 * Passes the sentence about taxes paid to `plannedEditor`.
 */
import { plannedEditor } from '../shared';

export const EditTaxPaymentDetails = plannedEditor('You will enter the taxes you have paid here.');
