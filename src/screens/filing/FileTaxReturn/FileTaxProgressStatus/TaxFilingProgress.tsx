/*
 * Lists the filing steps as rows, each with a status mark on the left and its title and parts on
 * the right. The first pending step marks how far the filing has come, and the connectors above it
 * are drawn as done. The filled lines wait for the screen to be in focus and then grow one after
 * the other.
 */
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconType } from '@/kit/Icon';
import { commonStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { FileTaxProgressRow } from '../data/statusData';
import type { FileTaxStatusType } from '../data/vocabulary';
import { Connector } from './Connector';
import { StatusIcon } from './StatusIcon';

/**
 * Typed as a full record, so a new status type does not compile until it has an icon here.
 */
const PART_ICONS: Record<FileTaxStatusType, { type: IconType; color: string }> = {
  COMPLETED: { type: 'TICK_FILLED', color: themeColor.successGreen },
  PENDING: { type: 'WARNING_FILLED', color: themeColor.velmorYellow },
  UNINITIALISED: { type: 'BULLET_POINT', color: themeColor.offWhite },
};

/** The steps from top to bottom, joined by a line that is solid as far as the filing has come. */
export const TaxFilingProgress = ({ statusDetails }: { statusDetails: FileTaxProgressRow[] }) => {
  // Passed down so that the lines do not grow unseen. Connector delays each by its index times
  // 1500 ms: the first starts at once, the second after 1.5 seconds.
  const isFocused = useIsFocused();
  const last = statusDetails.length - 1;
  const pending = statusDetails.findIndex(({ statusType }) => statusType === 'PENDING');
  // With the steps completed, completed, pending and uninitialised, last is 3 and reached is 2, so
  // connectors 0 and 1 are solid and connector 2 stays dashed. With no step pending, reached
  // equals last and all connectors count as done.
  const reached = pending === -1 ? last : pending;
  return (
    <View style={commonStyles.card}>
      {statusDetails.map(({ id, title, statusType, subStatusDetails = [] }, index) => (
        <View key={id} style={styles.row}>
          <View style={styles.left}>
            <StatusIcon type={statusType} />
            {index < last ? (
              <Connector index={index} isDone={index < reached} isFocused={isFocused} />
            ) : null}
          </View>
          <View style={[styles.right, index < last && styles.spaced]}>
            <Text
              fontWeight="SemiBold"
              color={statusType === 'UNINITIALISED' ? themeColor.silver : themeColor.white}
            >
              {title}
            </Text>
            {subStatusDetails.map((part) => (
              <View key={part.id} style={styles.part}>
                <Icon size="XXS" {...PART_ICONS[part.statusType]} />
                <Text fontSize={13} color={themeColor.offWhite} style={styles.partTitle}>
                  {part.title}
                </Text>
              </View>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * The bottom padding of the right column makes a row taller, and the connector on the left
 * stretches to fill that height. The last row has no connector and goes without the padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  left: { alignItems: 'center' },
  right: { flex: 1, paddingTop: 6, gap: 8 },
  spaced: { paddingBottom: 24 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  partTitle: { flex: 1 },
});
