/*
 * Shows one way of estimating as a radio card with a title and bullet lines. It holds no state:
 * the parent says whether it is chosen and hears of a press through onChoose.
 */
import { StyleSheet, View } from 'react-native';
import type { QtcFlowType } from '@/constants/quarterlyTax';
import { RadioCheckBox } from '@/kit/Questions';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  method: QtcFlowType;
  isChosen: boolean;
  onChoose: (method: QtcFlowType) => void;
  title: string;
  lines: string[];
};

/**
 * Each line is also its key, so the lines of one card must differ.
 */
export const MethodCard = ({ method, isChosen, onChoose, title, lines }: Props) => (
  <RadioCheckBox optionId={method} checked={isChosen} onPress={onChoose}>
    <Text fontWeight="SemiBold">{title}</Text>
    <View style={cardStyles.lines}>
      {lines.map((line) => (
        <Text key={line} type="S" color={themeColor.silver}>
          {`•  ${line}`}
        </Text>
      ))}
    </View>
  </RadioCheckBox>
);

const cardStyles = StyleSheet.create({ lines: { gap: 4, marginTop: 8 } });
