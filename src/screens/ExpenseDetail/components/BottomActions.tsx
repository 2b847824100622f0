/*
 * Lays out a row with one ActionButton for each entry of DETAIL_ACTIONS, in that order. Each
 * button gets the same expense, and a press comes back through handleAction as an object naming
 * the action. The action is also the React key, so the entries of that list must differ.
 */
import { StyleSheet, View } from 'react-native';
import { themeColor } from '@/common/theme';
import type { ClassificationTriple } from '@/constants/classification';
import { DETAIL_ACTIONS, type DetailAction } from '../data/actionLooks';
import { ActionButton } from './ActionButton';

type Props = {
  expense: ClassificationTriple;
  handleAction: (request: { action: DetailAction }) => void;
};

/** The decisions on an expense. */
export const BottomActions = ({ expense, handleAction }: Props) => (
  <View style={barStyles.bar}>
    {DETAIL_ACTIONS.map((action) => (
      <ActionButton
        key={action}
        actionType={action}
        expense={expense}
        performAction={() => handleAction({ action })}
      />
    ))}
    <View style={barStyles.filler} />
  </View>
);

/**
 * The filler is positioned absolutely at the full height of its parent, so it adds nothing to the
 * bar's own height.
 */
const barStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 4,
    minHeight: 90,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderTopWidth: 0.5,
    borderTopColor: '#C4C4C420',
    backgroundColor: themeColor.blackSecondary,
  },
  // Continues the bar to the edge of the screen.
  filler: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: 40,
    backgroundColor: themeColor.blackSecondary,
  },
});
