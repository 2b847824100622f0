export { EditorScreen } from './EditorScreen';
export { EditTaxProfileScreenOverlay } from './EditTaxProfileScreenOverlay';
export { type EditorForm, getInputFields } from './getInputFields';
export { logDone } from './logDone';
export { sectionEditor } from './sectionEditor';
export type { EditorFieldSpec, EditorProps, SectionSettings } from './types';
export { useMissingAmount } from './useMissingAmount';
export { type TaxProfileEditScreenState, useTaxProfileEditScreen } from './useTaxProfileEditScreen';
