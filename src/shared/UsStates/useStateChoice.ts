/*
 * Holds the search text and the choice of a state picker, and merges in a saved answer that
 * changes while the picker is open. `known` is the saved answer last taken in, against which such
 * a change is noticed.
 */
import { useCallback, useMemo, useState } from 'react';
import { sortInputFirst } from '@/constants/helpers/texts';
import { withChanges } from '@/taxProfile/answerChanges';
import { isSameAnswer } from '@/taxProfile/sameAnswer';
import { US_STATE_LIST } from './usStates';

/** What a picker of states shows and has chosen; a search hides rows, never choices. */
export const useStateChoice = (savedAnswer: readonly string[] = [], isSingleSelect = false) => {
  const [text, setText] = useState('');
  const [known, setKnown] = useState(savedAnswer);
  const [selectedStates, setSelectedStates] = useState(savedAnswer);
  // Compared by `isSameAnswer` because the default `[]` is a new array on each drawing. Setting
  // `known` during rendering makes React render again at once, now without a difference.
  if (!isSameAnswer(savedAnswer, known)) {
    // Another device has chosen, too.
    setKnown(savedAnswer);
    // With a single choice, the new answer wins only if nothing else was picked here: from a known
    // Ohio, a saved Utah replaces Ohio but not a picked Iowa.
    if (!isSingleSelect) setSelectedStates(withChanges(savedAnswer, selectedStates, known));
    else if (isSameAnswer(selectedStates, known)) setSelectedStates(savedAnswer);
  }
  const data = useMemo(() => sortInputFirst(text, US_STATE_LIST, 'name'), [text]);

  const remove = useCallback(
    (name: string) => setSelectedStates((names) => names.filter((one) => one !== name)),
    [],
  );
  const press = useCallback(
    (name: string) =>
      setSelectedStates((names) => {
        // Pressing the chosen radio again leaves it chosen. Several states toggle, and a new one
        // goes to the end.
        if (isSingleSelect) return [name];
        return names.includes(name) ? names.filter((one) => one !== name) : [...names, name];
      }),
    [isSingleSelect],
  );
  return { text, setText, data, selectedStates, press, remove };
};
