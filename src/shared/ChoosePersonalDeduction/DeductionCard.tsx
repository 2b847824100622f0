/*
 * Draws one deduction choice as a card with its title, its amount in whole dollars and its
 * buttons. The recommendation decides the tag, the border colour and the kind of proceed button
 * together, so the card itself compares no amounts.
 */
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { PrimaryButton, SecondaryButton, TertiaryButton } from '@/kit/Buttons';
import { EdgeTag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  amount: number;
  isRecommended: boolean;
  buttonTitle: string;
  onProceed: () => unknown;
  /**
   * Without it the card has no "View details" button.
   */
  onViewDetails?: () => void;
};

export const DeductionCard = (props: Props) => {
  // The capital letter matters: JSX treats a lower-case tag as a built-in element and would not
  // render the component chosen here.
  const Button = props.isRecommended ? PrimaryButton : SecondaryButton;
  return (
    <View style={[cardStyles.card, props.isRecommended && cardStyles.recommended]}>
      {props.isRecommended ? <EdgeTag text="RECOMMENDED" /> : null}
      <Text center>{props.title}</Text>
      <Text type="H5" fontWeight="SemiBold" center>
        {wholeDollars(props.amount)}
      </Text>
      {props.onViewDetails ? (
        <TertiaryButton title="View details" onPress={props.onViewDetails} />
      ) : null}
      <Button title={props.buttonTitle} onPress={props.onProceed} />
    </View>
  );
};

const cardStyles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    paddingTop: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  recommended: { borderColor: themeColor.velmorGreen },
});
