export { type FieldSpec, getAddressFields, NAME_AND_SSN } from './personFields';
export type { EditorHostProps, SectionEditorProps } from './sectionEditor';
export { TaxProfileGate } from './TaxProfileGate';
export { usePausedRecording } from './usePausedRecording';
