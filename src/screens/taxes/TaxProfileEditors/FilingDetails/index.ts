/*
 * Wraps the filing editor with sectionEditor; the import alias frees the name for the export.
 */
import { sectionEditor } from '../shared';
import { EditTaxFilingDetails as Editor } from './EditTaxFilingDetails';

export const EditTaxFilingDetails = sectionEditor(Editor);
