/*
 * Asks with a slider which share of a merchant's cost is for business. The percentage lives here
 * until Save hands it to onSave; the other button leaves without passing a value.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Slider } from '@/kit/Slider';
import { Text } from '@/kit/Text';
import { logInfoEvent } from '@/services/analytics/events';

type Props = {
  merchantName: string;
  /** The percentage that the tax profile has already. */
  answered: number;
  onSave: (percent: number) => unknown;
  onAddLater: () => void;
};

export const BusinessUsageBottomSheet = ({ merchantName, answered, onSave, onAddLater }: Props) => {
  // The profile's answer is only the starting value. A later change of answered does not move the
  // slider unless the component is mounted anew.
  const [percent, setPercent] = useState(answered);
  const isChanged = useRef(false);
  const question = `What % of '${merchantName}' is used for business?`;
  // Logs the first change only: moving from 0 to 30 and then to 50 sends one event, with 30. The
  // flag is a ref, since it has no part in what is drawn.
  const change = (next: number) => {
    if (!isChanged.current)
      logInfoEvent({
        short_desc: 'BusinessUagePercentageUpdatedOnce',
        extraParams: { percent: next },
      });
    isChanged.current = true;
    setPercent(next);
  };
  // Save stays disabled at 0, so a zero share cannot be stored from here.
  return (
    <View style={usageStyles.page}>
      <Image source={assetIndex.deductions} resizeMode="contain" style={usageStyles.picture} />
      <Text type="L" fontWeight="SemiBold" center>
        {question}
      </Text>
      <Slider percentage={percent} setPercentage={change} label={question} />
      <View style={usageStyles.buttons}>
        <PrimaryButton title="Save" disabled={percent === 0} onPress={() => onSave(percent)} />
        <TertiaryButton title="I'll add later to tax profile" onPress={onAddLater} />
      </View>
    </View>
  );
};

const usageStyles = StyleSheet.create({
  page: { gap: 24 },
  picture: { alignSelf: 'center', height: 120, aspectRatio: 1 },
  buttons: { gap: 16 },
});
