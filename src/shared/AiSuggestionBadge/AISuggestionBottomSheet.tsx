/*
 * Explains a suggested status in a bottom sheet: what the suggestion is, and what the user may
 * choose in its place. The words come from one function that gives the suggested status and its
 * opposite as a pair, so title and text can't disagree.
 */
import { StyleSheet } from 'react-native';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

const DEDUCTION = 'deduction';
const NON_DEDUCTION = 'non-deduction';

/** What the status is called, and what the other one is. */
export const wordsOf = (type?: string | null) =>
  type === CLASSIFICATION_STATUS.DEDUCTION
    ? { suggested: DEDUCTION, other: NON_DEDUCTION }
    : { suggested: NON_DEDUCTION, other: DEDUCTION };

export type AISuggestionBottomSheetProps = {
  /**
   * Whatever is not a deduction, null included, reads as a non-deduction here, so callers must
   * sort out other statuses first.
   */
  type?: string | null;
  merchantName: string;
  isVisible: boolean;
  /**
   * The sheet holds no state of its own; the caller must store the value for it to open or close.
   */
  setIsVisible: (isOpen: boolean) => void;
};

export const AISuggestionBottomSheet = (props: AISuggestionBottomSheetProps) => {
  const { type, merchantName, isVisible, setIsVisible } = props;
  const { suggested, other } = wordsOf(type);
  return (
    <DynamicBottomSheet
      isVisible={isVisible}
      onChange={setIsVisible}
      title={`Most likely a ${suggested}`}
    >
      <Text type="BASE" color={themeColor.silver} style={styles.text}>
        {`Freelancers like you mark ${merchantName} as a ${suggested}. If you still think otherwise, you can mark it as a ${other} or Ask CPA.\n\nPlease note, these suggestions are indicative & you must evaluate this based on your unique situation.`}
      </Text>
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({ text: { marginBottom: 24 } });
