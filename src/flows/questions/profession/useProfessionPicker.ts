/*
 * Holds the state of the profession picker: the query, the rows found and the chosen texts. A
 * search matches the query against the prepared list and fills the rows; a press adds or removes
 * one text and passes the new list straight to the owner's callbacks. Choices are plain texts, and
 * their custom mark is worked out from the current list. Reports go out only in the onboarding
 * flow, which is also the default.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { APP_FLOWS } from '@/constants/routeNames';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import type { ProfessionEntry } from '@/contract/records/professions';
import { captureSentryException } from '@/services/analytics/sinks';
import {
  type ProfessionRow,
  prepareProfessions,
  searchProfessions,
} from '@/taxProfile/professionSearch';
import { useSelection } from '../useSelection';
import { type PressSource, pressEvent, searchEvent } from './pickerEvents';

const { PROFESSION } = TAX_PROFILE_QUESTIONS;

export type PickerInputs = {
  /** Texts, the newest first. */
  answer?: unknown;
  allProfessions?: readonly ProfessionEntry[];
  saveAnswerToLocal?: (questionId: number, answer: string[]) => void;
  calculateCategoryCount?: (questionId: number, answer: string[]) => void;
  appFlow?: string;
  /** With it, leaving the screen clears the search. */
  navigation?: { addListener: (type: 'blur', callback: () => void) => () => void };
};

/**
 * A list that cannot be prepared is reported and replaced by an empty one, so the picker keeps
 * working and typed texts can still be chosen.
 */
const prepare = (professions: readonly ProfessionEntry[], isAnswerAnAray: boolean) => {
  try {
    return prepareProfessions(professions);
  } catch (error) {
    captureSentryException(error, 'handleFetchProfessionsError', { isAnswerAnAray });
    return prepareProfessions([]);
  }
};

/**
 * One shared empty list keeps the default the same object between renders; a fresh literal would
 * make the memo prepare again on every render.
 */
const NONE: readonly ProfessionEntry[] = [];

export const useProfessionPicker = (inputs: PickerInputs) => {
  const { answer, allProfessions = NONE, appFlow = APP_FLOWS.OnboardingQuestions } = inputs;
  const isReported = appFlow === APP_FLOWS.OnboardingQuestions;
  const isList = Array.isArray(answer);
  // The stored answer shows until the first press; after that the user's own list wins, even when
  // it is empty. Anything but an array counts as no answer.
  const [chosen, setChosen] = useSelection<string[]>(isList ? answer : []);
  const [text, setText] = useState('');
  const [rows, setRows] = useState<ProfessionRow[]>([]);
  const prepared = useMemo(() => prepare(allProfessions, isList), [allProfessions, isList]);

  // Derived, so that a list that arrives late leaves the choices alone.
  const selection = useMemo((): ProfessionRow[] => {
    // With only Baker in the list, "Baker" is not custom and "Astronaut of the moon" is. The
    // comparison is exact, including case.
    const titles = new Set(prepared.titles);
    return chosen.map((profession) => ({ profession, isCustom: !titles.has(profession) }));
  }, [chosen, prepared]);

  const search = (typed: string) => {
    setText(typed);
    // Lowercased so that a choice is recognised in the search however it was capitalised.
    const selected = new Set(chosen.map((profession) => profession.toLowerCase()));
    const result = searchProfessions(typed, prepared, selected);
    setRows(result.rows);
    if (isReported) searchEvent(typed, result.isSuggestionFound);
  };

  // Keeps one identity across renders, so the effect below does not subscribe again each time.
  const clear = useCallback(() => {
    setText('');
    setRows([]);
  }, []);
  const { navigation } = inputs;
  useEffect(
    () =>
      navigation?.addListener('blur', () => {
        Keyboard.dismiss();
        clear();
      }),
    [navigation, clear],
  );

  // Takes the texts as an argument because chosen still holds the old list right after a press.
  const tellCount = (texts: string[]) => {
    inputs.calculateCategoryCount?.(PROFESSION, texts);
    inputs.saveAnswerToLocal?.(PROFESSION, texts);
  };

  const press = (row: ProfessionRow, position: number, source: PressSource) => {
    const { profession } = row;
    const isAdded = !chosen.includes(profession);
    if (isReported) pressEvent({ isAdded, row, position, source, text, rows });
    // A new choice goes in front, which keeps the newest first: Baker pressed with Astronaut
    // chosen gives Baker, Astronaut. Removing keeps the order of the rest.
    const changed = isAdded
      ? [profession, ...chosen]
      : chosen.filter((other) => other !== profession);
    setChosen(changed);
    tellCount(changed);
  };

  return { text, rows, chosen, selection, isReported, search, clear, press, tellCount };
};
export type ProfessionPicker = ReturnType<typeof useProfessionPicker>;
