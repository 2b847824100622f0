/*
 * Exports the professional details editor wrapped by the shared section editor.
 */
import { sectionEditor } from '../shared';
import { EditProfessionalDetails as Editor } from './EditProfessionalDetails';

export const EditProfessionalDetails = sectionEditor(Editor);
