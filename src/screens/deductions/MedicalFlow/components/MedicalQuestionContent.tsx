/*
 * Shows the rule for deducting medical expenses, a link to the examples and the question with its
 * answers as radio buttons. The figures arrive ready for display and the chosen answer comes from
 * the parent, so a press only reports the option through onPress, and the mark moves once the
 * parent passes a new selectedOption.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { HyperLinkButton } from '@/kit/Buttons';
import { usePictureHeight } from '@/kit/hooks';
import { RenderRadioButton } from '@/kit/RadioCard';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { MedicalOption } from '../hooks/useMedicalExpenses';

type Props = {
  /**
   * Printed three times behind a dollar sign without further formatting, so separators and
   * rounding are up to the caller.
   */
  medicalIncome: string;
  formattedTotalIncome: string;
  /**
   * A percentage and not a fraction: 7.5 is printed as 7.5%.
   */
  medicalPercentage: number;
  /**
   * The titles must differ from each other, because a title is the key, the radio value and what
   * the selection is compared by.
   */
  optionsList: readonly MedicalOption[];
  /**
   * Undefined until an answer is given, and then no button is checked. Since titles are compared
   * and not objects, an equal option from an earlier render would still count as selected.
   */
  selectedOption?: MedicalOption;
  onPress: (option: MedicalOption) => void;
  showMedicalExample: () => void;
};

export const MedicalQuestionContent = (props: Props) => {
  const { medicalIncome, medicalPercentage } = props;
  // The 112 repeats the width in contentStyles.box; change the two together.
  const height = usePictureHeight(112, 480);
  return (
    <>
      <Image
        source={assetIndex.medicalBox}
        accessible={false}
        style={[contentStyles.box, { height }]}
      />
      <Text color={themeColor.offWhite} center style={contentStyles.rule}>
        {'As per the IRS, '}
        <Text fontWeight="Bold">unreimbursed medical expenses</Text>
        {' can be deducted if it exceeds approx '}
        <Text fontWeight="Bold">{`$${medicalIncome}`}</Text>
        {` (or ${medicalPercentage}% of your total income).`}
      </Text>
      <View style={contentStyles.link}>
        <HyperLinkButton title="See examples" onPress={props.showMedicalExample} />
      </View>
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        {`Can unreimbursed medical expenses exceed $${medicalIncome}?`}
      </Text>
      <Text type="S" color={themeColor.silver} style={contentStyles.hint}>
        {`If your total income is ~$${props.formattedTotalIncome}. You need ${medicalPercentage}% or $${medicalIncome} of medical expenses`}
      </Text>
      <View role="radiogroup">
        {props.optionsList.map((option) => (
          <RenderRadioButton
            key={option.title}
            value={option.title}
            title={option.title}
            isChecked={option.title === props.selectedOption?.title}
            onPress={() => props.onPress(option)}
          />
        ))}
      </View>
    </>
  );
};

const contentStyles = StyleSheet.create({
  box: { alignSelf: 'center', width: 112, resizeMode: 'contain' },
  rule: { marginTop: 16, lineHeight: 24 },
  link: { alignItems: 'center', marginTop: 12, marginBottom: 32 },
  hint: { marginTop: 8, marginBottom: 20 },
});
