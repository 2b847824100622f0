/*
 * Turns one sentence about work into an editor through `plannedEditor`.
 */
import { plannedEditor } from '../shared';

export const EditProfessionalDetails = plannedEditor('You will describe your work here.');
