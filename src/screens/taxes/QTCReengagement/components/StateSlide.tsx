/*
 * Lets the user search for a state and choose one for filing. The search text and the rows come
 * from the shared hook and are no part of the answers; the chosen name is saved at the press.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { BottomFade } from '@/kit/BottomFade';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { StateRows, useStateChoice } from '@/shared/UsStates';
import type { SlideProps } from '../data/answers';
import { SlideFrame } from './SlideFrame';

/**
 * Runs on focus, so it logs a visit to the field and not each letter typed.
 */
const logSearch = () =>
  logClickEvent({ short_desc: 'StateSelectionSearchClick', type: CLICK_EVENT_TYPE.INPUT });

/**
 * The answer is a list although one state is chosen. Each press saves a new list with a single
 * name, so Oregon pressed after Texas leaves just Oregon.
 */
export const StateSlide = ({ allAnswers, saveAnswer }: SlideProps) => {
  const { text, setText, data } = useStateChoice();
  // Done merely closes the keyboard, as the search text has already been passed on with each
  // change.
  return (
    <SlideFrame title="Select state for tax filing" subTitle="Search and choose the one that apply">
      <TransactionSearchInput
        placeholder="Search for states"
        value={text}
        onChangeText={setText}
        onFocus={logSearch}
        returnKeyLabel="Done"
        returnKeyType="done"
        onSubmitEditing={Keyboard.dismiss}
      />
      <View style={stateStyles.list}>
        <StateRows
          isSingleSelect
          data={data}
          selectedStates={allAnswers[Q.EARNING_STATES]}
          onPressState={(name) => saveAnswer(Q.EARNING_STATES, [name])}
          contentContainerStyle={stateStyles.rows}
        />
        <BottomFade color={themeColor.onbRevampBgColor} />
      </View>
    </SlideFrame>
  );
};

/**
 * The list takes the height left under the search field; this limit is what makes its rows scroll
 * while the heading and the field stay in place.
 */
const stateStyles = StyleSheet.create({
  list: { flex: 1, marginTop: 16 },
  // The last state can be scrolled clear of the fade.
  rows: { paddingBottom: 40 },
});
