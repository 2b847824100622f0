import type { Ref } from 'react';
import type { TextInput } from 'react-native';
import type { FieldId } from '@/constants/taxProfileVocabulary';
import type { TaxProfileQuestionAnswer } from '@/contract/records/taxProfile';
import type { UserInputField } from '@/kit/Questions';
import type { FieldSpec, SectionEditorProps } from '@/shared/TaxProfile';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import type { TaxProfileSection } from '@/taxProfile/sections';

export type EditorFieldSpec = FieldSpec & {
  /** Something that only the form knows speaks against the value. */
  isWrong?: boolean;
};

export type EditorProps = SectionEditorProps & {
  /** With which the editor was opened: it reads and saves this year, whatever is selected since. */
  appYear: number;
};

/** What makes the editor of one section. */
export type SectionSettings<Values> = {
  section: TaxProfileSection;
  /** The values of the form; read once, when the editor opens. */
  read: (answers: TaxProfileAnswerMap) => Values;
  /** Every answer of the section: what is saved, and by what the form decides which fields show. */
  toAnswers: (values: Values) => TaxProfileQuestionAnswer[];
  /** Checks of the text boxes, made when one is left and before a save. An empty box passes. */
  checks?: { readonly [Field in FieldId]?: (text: string) => boolean };
  /** Runs when newer answers have come below what was typed; they may have moved the entries of lists. */
  onNewer?: (values: Values, before: Values) => void;
  /** Runs after a save, also when the editor has been left meanwhile. */
  onSaved?: (wasEdited: boolean) => void;
};

export type EditorInput = UserInputField & { ref?: Ref<TextInput> };
