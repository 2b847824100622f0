export type { EditorHostProps, SectionEditorProps } from './sectionEditor';
export { TaxProfileGate } from './TaxProfileGate';
