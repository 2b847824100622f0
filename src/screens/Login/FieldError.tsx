import { View } from 'react-native';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { styles } from './styles';

/** What is wrong with the field above. */
export const FieldError = ({ text }: { text: string }) => (
  <View style={styles.errorRow} accessibilityLiveRegion="polite">
    <Icon type="ERROR_FILLED" size="XS" color={themeColor.errorRed} />
    <Text type="S" style={styles.errorText}>
      {text}
    </Text>
  </View>
);
