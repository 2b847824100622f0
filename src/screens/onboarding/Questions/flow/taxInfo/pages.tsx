/*
 * Supplies the pages of the tax question flow and the table that finds a page by its question id.
 * The pages defined here that ask something keep no state: each hands fixed wording, an option
 * list and the two answer props on to QuestionTemplate. The intro asks nothing and ignores those
 * props. The option lists are built once, when the module loads, from the shared answer
 * vocabulary.
 */
import { type ComponentType, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import {
  FILING_STATUS_ANSWER,
  FREELANCE_TIME_ANSWER,
  TAX_PROFILE_QUESTIONS as Q,
  SEPARATE_OFFICE_ANSWER,
} from '@/constants/taxProfileVocabulary';
import { usePictureHeight } from '@/kit/hooks';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { trackScreenOpen } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { FiledTaxes } from './FiledTaxes';
import { IncomeSources } from './IncomeSources';
import { QuestionTemplate, type TaxInfoPageProps } from './QuestionTemplate';

export const IntroScreen = () => {
  const { BigHourGlass } = assetIndex;
  const height = usePictureHeight(160, 390);
  return (
    <View style={styles.intro}>
      <Image
        source={assetIndex.threads}
        tintColor="#494949"
        resizeMode="stretch"
        style={styles.threads}
        aria-hidden
      />
      <View>
        <BigHourGlass height={height} />
      </View>
      <Text center color={themeColor.silver} style={styles.wait}>
        This may take a few minutes
      </Text>
      <Text
        center
        fontSize={20}
        fontWeight="SemiBold"
        accessibilityRole="header"
        style={styles.meanwhile}
      >
        Meanwhile, let’s answer a few key tax questions.
      </Text>
    </View>
  );
};

/**
 * The options follow the key order of the vocabulary object, so reordering its entries reorders
 * what the template receives.
 */
const freelanceTimes = Object.values(FREELANCE_TIME_ANSWER).map((option) => ({ option }));

export const FreelanceTime = ({ savedAnswer, saveAnswerToLocal }: TaxInfoPageProps) => {
  useEffect(() => webengageTrackEvent('FreelanceExperienceScreenView'), []);
  return (
    <QuestionTemplate
      question="How long have you been freelancing?"
      questionId={Q.FREELANCE_TIME}
      options={freelanceTimes}
      savedAnswer={savedAnswer}
      saveAnswerToLocal={saveAnswerToLocal}
    />
  );
};

/**
 * The entries of this vocabulary are objects: `value` goes in as the option, and `text` travels
 * beside it as the wording to show.
 */
const offices = Object.values(SEPARATE_OFFICE_ANSWER).map(({ text, value }) => ({
  option: value,
  optionToShow: text,
}));

export const SeparateOffice = ({ savedAnswer, saveAnswerToLocal }: TaxInfoPageProps) => {
  // The empty dependency list sends both events once per mount, not again when a chosen answer
  // renders the page anew.
  useEffect(() => {
    trackScreenOpen('separate_office_question_ob');
    webengageTrackEvent('SeparateOfficeScreenView');
  }, []);
  return (
    <QuestionTemplate
      question="Do you have a separate office?"
      subText="Do you rent, lease or own an office outside of your home?"
      questionId={Q.SEPARATE_OFFICE}
      options={offices}
      savedAnswer={savedAnswer}
      saveAnswerToLocal={saveAnswerToLocal}
    />
  );
};

/**
 * The widower status stays in the vocabulary but is not offered, so a saved answer that holds it
 * matches none of these options.
 */
const filingStatuses = Object.values(FILING_STATUS_ANSWER)
  .filter((option) => option !== FILING_STATUS_ANSWER.QUALIFYING_WIDOWER)
  .map((option) => ({ option }));

export const TaxInfoFilingStatus = ({ savedAnswer, saveAnswerToLocal }: TaxInfoPageProps) => (
  <QuestionTemplate
    question="What's your tax filing status?"
    questionId={Q.FILING_STATUS}
    options={filingStatuses}
    savedAnswer={savedAnswer}
    saveAnswerToLocal={saveAnswerToLocal}
  />
);

/**
 * The `undefined` in the type makes callers handle an id without a page; a plain number record
 * would claim a component for any number.
 */
export const PAGES: Readonly<Record<number, ComponentType<TaxInfoPageProps> | undefined>> = {
  [Q.MEANWHILE_INTRO_SCREEN]: IntroScreen,
  [Q.FREELANCE_TIME]: FreelanceTime,
  [Q.SEPARATE_OFFICE]: SeparateOffice,
  [Q.FILING_STATUS]: TaxInfoFilingStatus,
  [Q.FILED_TAXES]: FiledTaxes,
  [Q.INCOME_SOURCES]: IncomeSources,
};

/**
 * `threads` is positioned absolutely, so it takes no room in the column, and at 109% it is wider
 * than its parent.
 */
const styles = StyleSheet.create({
  intro: { alignItems: 'center' },
  threads: { position: 'absolute', top: 50, width: '109%', height: 60 },
  wait: { marginTop: 50, marginBottom: 30, lineHeight: 22 },
  meanwhile: { lineHeight: 24 },
});
