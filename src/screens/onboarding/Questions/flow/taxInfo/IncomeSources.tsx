/*
 * Lets the user tick several income sources in a grid of two columns. The selection starts from
 * the saved answer and lives in local state; every press builds the complete new list and passes
 * it to the state, to saveAnswerToLocal and to the click event.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { listOf } from '@/constants/helpers/answers';
import {
  INCOME_SOURCES_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
} from '@/constants/taxProfileVocabulary';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { Heading, type TaxInfoPageProps } from './QuestionTemplate';

/**
 * Used as the heading and as a parameter of the click event, so rewording it changes the logged
 * data too.
 */
const question = 'Select all income sources that apply to you';

/**
 * The values are saved, logged and compared with the saved answer; the titles are only shown. The
 * values also serve as keys and must stay distinct.
 */
const OPTIONS = [
  { title: 'Freelancing', value: INCOME_SOURCES_ANSWER.FREELANCING },
  { title: 'W-2 income', value: INCOME_SOURCES_ANSWER.W2_INCOME },
  { title: 'Investments', value: INCOME_SOURCES_ANSWER.CAPITAL_GAINS },
  { title: 'Interest from banks', value: INCOME_SOURCES_ANSWER.INCOME_FROM_INTEREST },
  { title: 'Income from dividends', value: INCOME_SOURCES_ANSWER.INCOME_FROM_DIVIDENDS },
  { title: 'Unemployment', value: INCOME_SOURCES_ANSWER.GOVT_BENEFITS },
  { title: 'Other', value: INCOME_SOURCES_ANSWER.INCOME_FROM_OTHER_SOURCES },
];

type TileProps = {
  title: string;
  value: string;
  isChecked: boolean;
  onPress: (value: string) => void;
};

export const ListItemRevamp = (props: TileProps) => (
  <OnboardingRevampCheckBox
    {...props}
    checkBoxContainerStyle={styles.tile}
    titleStyle={styles.tileTitle}
  />
);

export const IncomeSources = (props: TaxInfoPageProps) => {
  const { savedAnswer, saveAnswerToLocal, showSubtitle } = props;
  const [selected, setSelected] = useState(listOf(savedAnswer));
  // Sent once per mount. The pager unmounts a page after it has slid out, so coming back later
  // sends it again.
  useEffect(() => webengageTrackEvent('IncomeSourceScreen'), []);

  // The list keeps the order of pressing, not that of OPTIONS: from W-2 and freelancing, pressing
  // W-2 twice gives freelancing, then W-2. Unticking the last source saves an empty list, which
  // isEmptyAnswer counts as no answer.
  const toggle = (value: string) => {
    const selectedOption = selected.includes(value)
      ? selected.filter((source) => source !== value)
      : [...selected, value];
    // The state changes only with the next render, so the save and the event below take the
    // computed list and not selected.
    setSelected(selectedOption);
    saveAnswerToLocal(Q.INCOME_SOURCES, selectedOption);
    logClickEvent({
      short_desc: 'IncomeSourcesOption',
      text: value,
      type: CLICK_EVENT_TYPE.LIST_ITEM,
      extraParams: { question, selectedOption },
    });
  };

  return (
    <View>
      <Heading title={question} />
      {showSubtitle ? (
        <Text fontSize={16} color={themeColor.silver} style={styles.subtitle}>
          Enter only your income. Don’t include your spouse’s information at this point.
        </Text>
      ) : null}
      <View style={styles.grid}>
        {OPTIONS.map((option) => (
          <ListItemRevamp
            key={option.value}
            {...option}
            isChecked={selected.includes(option.value)}
            onPress={toggle}
          />
        ))}
      </View>
    </View>
  );
};

/**
 * Two tiles of 48% leave a gap of 4% between the columns.
 */
const styles = StyleSheet.create({
  subtitle: { marginTop: 8 },
  grid: { marginTop: 12, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: { width: '48%', minHeight: 74, padding: 14, paddingRight: 4, justifyContent: 'center' },
  tileTitle: { fontSize: 14 },
});
