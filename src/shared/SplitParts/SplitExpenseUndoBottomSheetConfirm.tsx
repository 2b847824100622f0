/*
 * Second page of the undo sheet, where the user confirms the discard or keeps the split. Keeping
 * closes at once; discarding closes only if the parent reports success.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  /** Tells whether the split is gone. */
  discardSplit: () => Promise<boolean>;
  /**
   * Only for the parent's log; nothing has to be undone, as nothing was deleted yet.
   */
  keepSplit: () => void;
};

export const SplitExpenseUndoBottomSheetConfirm = ({ discardSplit, keepSplit }: Props) => {
  const { close } = useContext(BottomSheetContext);
  return (
    <View style={confirmStyles.page}>
      <Text center type="BASE" color={themeColor.silver}>
        The split expenses will be deleted. You can classify the original expense or split it again.
      </Text>
      <PrimaryButton
        title="Discard split"
        onPress={async () => {
          // On false the page stays, with the parent's error notice, and the button can be pressed
          // again.
          if (await discardSplit()) close?.();
        }}
      />
      <SecondaryButton
        title="Keep split"
        onPress={() => {
          keepSplit();
          close?.();
        }}
      />
    </View>
  );
};

const confirmStyles = StyleSheet.create({
  page: { gap: 16 },
});
