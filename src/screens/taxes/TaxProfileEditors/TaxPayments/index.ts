/*
 * Wraps the payments editor in sectionEditor, which supplies its year.
 */
import { sectionEditor } from '../shared';
import { EditTaxPaymentDetails as Editor } from './EditTaxPaymentDetails';

export const EditTaxPaymentDetails = sectionEditor(Editor);
