/*
 * Draws the round mark of one filing step: a tick in a ring when completed, a yellow ring with a
 * halo when pending, and a plain silver ring otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import type { FileTaxStatusType } from '../data/vocabulary';

/**
 * Outer size of the mark in every state. The circles inside measure 24 or 28 and are centred in
 * it, so the marks of a column line up and the connectors between them do not shift when a status
 * changes.
 */
const STATUS_ICON_SIZE = 36;

export const StatusIcon = ({ type }: { type: FileTaxStatusType }) => (
  <View style={[styles.place, type === 'PENDING' && styles.halo]}>
    {type === 'COMPLETED' ? (
      <View style={[styles.circle, styles.completed]}>
        <Icon type="TICK_FILLED" size="XXS" color={themeColor.velmorGreen} />
      </View>
    ) : (
      <View style={type === 'PENDING' ? [styles.circle, styles.pending] : styles.uninitialised} />
    )}
  </View>
);

/**
 * Each radius is half of its width, as in 36 and 18 or 24 and 12, which makes the shapes round.
 * Change the two together.
 */
const styles = StyleSheet.create({
  place: {
    width: STATUS_ICON_SIZE,
    height: STATUS_ICON_SIZE,
    borderRadius: STATUS_ICON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  halo: { backgroundColor: 'rgba(255, 201, 74, 0.2)' },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  completed: { borderWidth: 1, borderColor: themeColor.velmorGreen },
  pending: {
    borderWidth: 2,
    borderColor: themeColor.velmorYellow,
    backgroundColor: themeColor.black90,
  },
  uninitialised: {
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: themeColor.silver,
  },
});
