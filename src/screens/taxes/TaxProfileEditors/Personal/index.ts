/*
 * Wraps the personal details editor with sectionEditor; the import alias frees the name for the
 * export.
 */
import { sectionEditor } from '../shared';
import { EditPersonalDetails as Editor } from './EditPersonalDetails';

export const EditPersonalDetails = sectionEditor(Editor);
