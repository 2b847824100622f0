/*
 * Draws one statement as a row: its name, then a tick, a delete button or a progress bar depending
 * on the status, and below it the error if there is one. It keeps no state of its own apart from
 * the animated width of the bar. Rows of the backend and rows that exist only on the client go
 * through the same tile, and the delete handler tells them apart by the type of the id.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StatementStatus } from '@/constants/taxProfileVocabulary';
import type { PendingStatementRow, UploadedStatement } from '@/contract/records/statements';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { withShield } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { errorCodeToErrorCopyMap } from './constants';

const UploadProgress = ({ fraction }: { fraction: number }) => {
  // Starts at the first fraction it is given, so a bar mounted at 0.05 appears at 5% and does not
  // grow from zero.
  const width = useSharedValue(fraction);
  // Progress arrives in jumps; each new fraction is reached over 300 ms, starting from wherever
  // the bar stands at that moment.
  useEffect(() => {
    width.value = withTiming(fraction, { duration: 300 });
  }, [fraction, width]);
  // The shared value stays a fraction and becomes a percentage here: 0.45 gives a width of 45%.
  const filled = useAnimatedStyle(() => ({ width: `${width.value * 100}%` }));
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Upload"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(fraction * 100) }}
      style={styles.track}
    >
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
};

type Props = {
  statement: UploadedStatement | PendingStatementRow;
  /**
   * Given as a fraction from 0 to 1. It is missing once an upload has ended, and then counts as 0.
   */
  uploadProgress?: number;
  isDeletePending: boolean;
  /**
   * A number is the id of a backend statement, a string that of a row known only to the client.
   */
  handleDelete: (id: number | string) => void;
};

export const StatementTile = ({
  statement,
  uploadProgress = 0,
  isDeletePending,
  handleDelete,
}: Props) => {
  // An error code without an entry in the copy map still shows the error icon, with empty text
  // beside it.
  const { id, name, status, error_code } = statement;
  // Both states mean that the statement has been handed in: the name turns grey, a tick appears,
  // and it can no longer be deleted.
  const isSent = status === StatementStatus.SUBMITTED || status === StatementStatus.PARSED;
  // An uploading row has no delete button either. It also drops its bottom border, because the
  // progress bar lies along that same edge.
  const isUploading = status === StatementStatus.UPLOADING;
  return (
    <View style={styles.tile}>
      <View style={[styles.row, !isUploading && styles.line]}>
        <Text
          numberOfLines={1}
          color={isSent ? themeColor.silver : themeColor.white}
          style={styles.name}
        >
          {name}
        </Text>
        {isSent ? <Icon type="TICK_FILLED" size="XS" color={themeColor.successGreen} /> : null}
        {isSent || isUploading ? null : (
          <Touchable
            accessibilityLabel={`Delete ${name}`}
            disabled={isDeletePending}
            hitSlop={12}
            onPress={withShield(() => handleDelete(id))}
            style={isDeletePending && styles.busy}
          >
            <Icon type="DELETE" size="XS" color={themeColor.velmorOrange} />
          </Touchable>
        )}
        {isUploading ? <UploadProgress fraction={uploadProgress} /> : null}
      </View>
      {error_code ? (
        <View style={styles.error}>
          <Icon type="ERROR_FILLED" size="XS" color={themeColor.errorRed} />
          <Text type="S" color={themeColor.errorRed} style={styles.name}>
            {errorCodeToErrorCopyMap[error_code] ?? ''}
          </Text>
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  line: { borderBottomWidth: 1, borderBottomColor: themeColor.black70 },
  name: { flex: 1 },
  busy: { opacity: 0.6 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  track: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 2 },
  fill: { height: 2, backgroundColor: themeColor.velmorGreen },
});
