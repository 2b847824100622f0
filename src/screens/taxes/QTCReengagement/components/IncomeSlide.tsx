/*
 * Asks for the freelance income and, with the switch on, for W2 income too. The amounts live in
 * the shared answers. The switch is local state, because the answers cannot tell somebody employed
 * who has not typed an amount yet from somebody not employed: both are null.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { logClickEvent } from '@/services/analytics/events';
import type { SlideProps } from '../data/answers';
import { AmountField } from './AmountField';
import { SlideFrame } from './SlideFrame';

/**
 * Both the visible text and the accessibility label, so the switch is announced with the words
 * beside it.
 */
const ALSO_EMPLOYED = 'I also have W2 income';

export const IncomeSlide = ({ allAnswers, saveAnswer }: SlideProps) => {
  // Read when the slide mounts: a saved 5000 starts with the switch on, null with it off.
  const [isEmployed, setIsEmployed] = useState(allAnswers[Q.W2_INCOME] !== null);
  // Here isEmployed is still the value before the press. Turning the switch off clears the wages,
  // since their field disappears; a 5000 left behind would go on counting in the estimate unseen.
  const toggle = () => {
    logClickEvent({ short_desc: 'W2IncomeToggle', type: CLICK_EVENT_TYPE.SWITCH });
    if (isEmployed) saveAnswer(Q.W2_INCOME, null);
    setIsEmployed(!isEmployed);
  };
  return (
    <SlideFrame hasFields title="Enter your annual income" subTitle="Estimates are okay for now">
      <AmountField
        title="Freelance income"
        placeholder="Enter your freelance income"
        amount={allAnswers[Q.FREELANCE_INCOME]}
        onChange={(amount) => saveAnswer(Q.FREELANCE_INCOME, amount)}
      />
      <View style={incomeStyles.toggle}>
        <Text>{ALSO_EMPLOYED}</Text>
        <Switch value={isEmployed} onChange={toggle} accessibilityLabel={ALSO_EMPLOYED} />
      </View>
      {isEmployed ? (
        <AmountField
          title="W2 income"
          placeholder="Enter your W2 income"
          amount={allAnswers[Q.W2_INCOME]}
          onChange={(amount) => saveAnswer(Q.W2_INCOME, amount)}
        />
      ) : null}
    </SlideFrame>
  );
};

const incomeStyles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 24,
  },
});
