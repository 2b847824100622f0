/*
 * Lets people search for their professions and tick several of them. The typed text filters the
 * list from the store, which is requested on mount, and the rows combine what is ticked, the typed
 * text itself and the matches. A press changes the local selection, empties the search field and
 * passes the new list on to be counted and saved. With nothing typed, only the ticked professions
 * are shown.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSelector } from 'react-redux';
import { animationIndex } from '@/assets/animations';
import { OnboardingRevampCheckBox } from '@/common/StepControls';
import { themeColor } from '@/common/theme';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { fetchAllProfessionsIfNeeded } from '@/services/actions/professions';
import type { RootState } from '@/store/rootState';
import { dispatch } from '@/store/storeRef';
import type { ProfessionEntry } from '@/store/types/professions';
import type { CountingProps } from './choices';
import { QuestionFrame } from './QuestionFrame';

const MOST_SHOWN = 20;

/**
 * Matches titles and synonyms regardless of case but returns titles only: typing "prog" would find
 * an entry titled "Developer" through a synonym "Programmer", and the row would read "Developer".
 */
const matching = (professions: readonly ProfessionEntry[], typed: string) => {
  const text = typed.toLowerCase();
  const fits = (name: string) => name.toLowerCase().includes(text);
  return professions
    .filter(({ title, synonyms }) => fits(title) || synonyms?.some(fits))
    .map(({ title }) => title);
};

/** Whoever does not find their profession in the list adds it as typed. */
export const QuestionProfession = (
  props: Omit<CountingProps, 'backGroundGlow' | 'totalDeductionsCount'>,
) => {
  const { answer, saveAnswerToLocal, calculateCategoryCount, ...frame } = props;
  // The saved answer only seeds this state on mount; a later change of the prop does not reach it.
  const [selected, setSelected] = useState<string[]>(answer ?? []);
  const [typed, setTyped] = useState('');
  const professions = useSelector((state: RootState) => state.professions.allProfessions);
  // The void operator makes the effect return undefined, since React would take any other return
  // value for a cleanup function.
  useEffect(() => void dispatch(fetchAllProfessionsIfNeeded()), []);

  const text = typed.trim();
  const found = text ? matching(professions, text) : [];
  // Text that equals a match or a ticked title, apart from case, gets no row of its own, so
  // "designer" is not offered beside "Designer".
  const isKnown = [...found, ...selected].some((t) => t.toLowerCase() === text.toLowerCase());
  const own = text && !isKnown ? [text] : [];
  // The set drops repeated titles, which also serve as React keys, and keeps the first place of
  // each. Ticked rows come first and extend the limit, so they are never cut off: with 2 ticked,
  // up to 22 rows appear.
  const rows = [...new Set([...selected, ...own, ...found])].slice(0, selected.length + MOST_SHOWN);

  const press = (title: string) => {
    // A press on a ticked title removes it; a new one goes to the front and therefore shows at the
    // top of the list.
    const changed = selected.includes(title)
      ? selected.filter((profession) => profession !== title)
      : [title, ...selected];
    setSelected(changed);
    setTyped('');
    calculateCategoryCount(Q.PROFESSION, changed);
    saveAnswerToLocal(Q.PROFESSION, changed);
  };
  return (
    <QuestionFrame
      {...frame}
      animation={animationIndex.hologram}
      heading="What is your profession?"
      sheetProps={{ keyboardShouldPersistTaps: 'handled' }}
    >
      <TextInput
        accessibilityLabel="Search for your profession"
        placeholder="Search for your profession"
        placeholderTextColor={themeColor.silver}
        value={typed}
        onChangeText={setTyped}
        onFocus={() => frame.bottomSheetRefs.current[frame.currentQuestionIndex]?.current?.expand()}
        style={styles.input}
      />
      <View>
        {rows.map((title) => (
          <OnboardingRevampCheckBox
            key={title}
            title={title}
            value={title}
            isChecked={selected.includes(title)}
            onPress={press}
          />
        ))}
      </View>
    </QuestionFrame>
  );
};

const styles = StyleSheet.create({
  input: {
    minHeight: 48,
    marginBottom: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black70,
    color: themeColor.white,
    fontSize: 16,
  },
});
