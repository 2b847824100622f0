/*
 * Lists the affected banks in a bordered box, one row each with logo, name and warning sign.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { BankLogo } from '@/shared/BankLogo';
import type { ProblematicBank } from '../data/problematicBanks';

/**
 * Rows are keyed by institution_id, so each institution may appear once. A bank without a name
 * passes an empty string to the logo and leaves the text blank, but keeps its row.
 */
export const BankList = ({ banks }: { banks: readonly ProblematicBank[] }) => (
  <View style={styles.box}>
    {banks.map(({ institution_id, name, logo_base64_encoded }) => (
      <View key={institution_id} style={styles.row}>
        <BankLogo
          base64Uri={logo_base64_encoded}
          bankName={name ?? ''}
          customFontSize={14}
          style={styles.logo}
        />
        <Text type="BASE" color={themeColor.offWhite} numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon type={Icon.TYPE.WARNING_FILLED} size="XS" color={themeColor.velmorYellow} />
      </View>
    ))}
  </View>
);

/**
 * The name takes the free width, which lines the warning signs up on the right and cuts long names
 * short.
 */
const styles = StyleSheet.create({
  box: {
    gap: 16,
    padding: 16,
    backgroundColor: themeColor.black90,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 16,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 24, height: 24, borderRadius: 12 },
  name: { flex: 1 },
});
