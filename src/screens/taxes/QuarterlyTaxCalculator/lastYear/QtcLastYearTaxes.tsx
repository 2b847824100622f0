/*
 * Draws the question flow as a pager under a fixed heading. The hook holds the answers and decides
 * which questions there are and which is current; this screen only turns a question id into its
 * page and gives each page goToNextQuestion to report its answer. The back button in the header
 * uses the hook's goBack, which steps back one question and leaves the screen only from the first.
 */
import { StyleSheet, View } from 'react-native';
import { LAST_YEAR_TAXES_QUESTIONS as Q, QTC_NAV_HEADER_TEXT } from '@/constants/quarterlyTax';
import { useHeldLowerEdge } from '@/kit/Layers';
import { Pager } from '@/kit/Pager';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { LastYearAGI, LastYearAgiOption } from './AgiQuestions';
import { FilingStatusQuestion } from './FilingStatusQuestion';
import type { QuestionId } from './questions';
import { TaxAmountQuestion } from './TaxAmountQuestion';
import { useQtcLastYearTaxes } from './useQtcLastYearTaxes';

/** Asks for last year's taxes, from which this year's payments follow. */
export const QtcLastYearTaxes = () => {
  const { questions, index, answers, goBack, goToNextQuestion } = useQtcLastYearTaxes();
  useHeldLowerEdge();

  const renderPage = (id: QuestionId) => {
    switch (id) {
      case Q.LAST_YEAR_TAX_AMOUNT:
      case Q.SPOUSE_LAST_YEAR_TAX_AMOUNT: {
        const isSpouse = id === Q.SPOUSE_LAST_YEAR_TAX_AMOUNT;
        return <TaxAmountQuestion isSpouse={isSpouse} goToNextQuestion={goToNextQuestion} />;
      }
      case Q.LAST_YEAR_AGI_OPTION:
        return <LastYearAgiOption goToNextQuestion={goToNextQuestion} />;
      case Q.LAST_YEAR_AGI_AMOUNT:
        // The only page that is also handed the answers given so far.
        return <LastYearAGI answers={answers} goToNextQuestion={goToNextQuestion} />;
      // Takes both filing status questions. A new question id without a case of its own would end
      // up here and be shown as the current year's status.
      default: {
        const isLastYear = id === Q.LAST_YEAR_TAX_FILING;
        return <FilingStatusQuestion isLastYear={isLastYear} goToNextQuestion={goToNextQuestion} />;
      }
    }
  };
  // Pages are keyed by question id, not by position: when the spouse question drops out, the AGI
  // option moves from index 4 to 3 but keeps its key.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      onBackPress={goBack}
      middleTitle={QTC_NAV_HEADER_TEXT}
      containerStyle={lastYearStyles.edgeToEdge}
    >
      <Text center style={lastYearStyles.method}>
        Calculate using last year's taxes
      </Text>
      <View style={lastYearStyles.sheet}>
        <Pager items={questions} index={index} keyOf={(id) => id} renderPage={renderPage} />
      </View>
    </VelmorScreen>
  );
};

const lastYearStyles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: 0 },
  method: { marginVertical: 16 },
  sheet: {
    flex: 1,
    // The side borders lie outside the screen.
    marginHorizontal: -1,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: themeColor.black70,
  },
});
