import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  infoText: string;
  /** Hears of the closing however it came about; the caller then takes the sheet away. */
  onChange: (isOpen: boolean) => void;
};

const Content = ({ infoText }: Pick<Props, 'infoText'>) => {
  const { close } = useContext(BottomSheetContext);
  return (
    <View style={styles.content}>
      <Text center color={themeColor.offWhite} style={styles.text}>
        {infoText}
      </Text>
      <PrimaryButton title="Got it!" onPress={close} />
    </View>
  );
};

/** Explains a figure, open for as long as it is mounted. */
export const InfoOverlay = ({ title, infoText, onChange }: Props) => (
  <DynamicBottomSheet isVisible title={title} onChange={onChange}>
    <Content infoText={infoText} />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 8, paddingBottom: 16 },
  text: { lineHeight: 24 },
});
