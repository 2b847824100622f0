/*
 * Renders a card with a heading and one link that takes the person to the FileTaxMailDocuments
 * step. It holds no state and does not decide when it is shown; that is left to whoever renders
 * it. The press goes straight to the navigation it was given, without passing an event through the
 * filing flow.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { commonStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { FilingNavigation } from '../flow';

/** Leads to the list of documents while the accountants wait for them. */
export const UploadDocActionItem = ({ navigation }: { navigation: FilingNavigation }) => (
  <View style={[commonStyles.card, styles.box]}>
    <Text fontWeight="Bold" center accessibilityRole="header" level={2}>
      Documents required
    </Text>
    <Touchable
      style={styles.link}
      onPress={() => navigation.navigate('FileTaxMailDocuments')}
      hitSlop={8}
    >
      <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
        View documents
      </Text>
      <Icon type="CHEVRON_RIGHT" size="XXS" color={themeColor.velmorGreen} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 8 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
