/*
 * Draws a centred box with a text and an optional icon. Its `position` only chooses the side of
 * the 24-point margin that separates it from the headings; the template decides where the box
 * goes. Border and fill are added only when the view names a colour.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { TextBoxData } from '@/contract/records/dynamicWebFlow';
import { TextDecorator } from '@/kit/TextDecorator';

export const TextBox = ({ textBoxData }: { textBoxData: TextBoxData }) => {
  const { position, text, icon, borderColor, backgroundColor } = textBoxData;
  return (
    <View
      style={[
        styles.box,
        position === 'TOP' ? styles.top : styles.bottom,
        borderColor ? { borderWidth: 1, borderColor } : null,
        backgroundColor ? { backgroundColor } : null,
      ]}
    >
      {icon ? <Image source={icon} style={styles.icon} aria-hidden /> : null}
      <View style={styles.text}>
        <TextDecorator value={text} type="BASE" center />
      </View>
    </View>
  );
};

/**
 * `text` may shrink, so a long text wraps beside the icon.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  top: { marginBottom: 24 },
  bottom: { marginTop: 24 },
  icon: { width: 24, height: 24, marginRight: 10 },
  text: { flexShrink: 1 },
});
