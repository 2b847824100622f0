/*
 * Builds the filing editor from one sentence through `plannedEditor`.
 */
import { plannedEditor } from '../shared';

export const EditTaxFilingDetails = plannedEditor('You will say here how you file your taxes.');
