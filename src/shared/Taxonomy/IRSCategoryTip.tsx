/*
 * Bottom sheet that explains one IRS category: a title, a description and, if there are some,
 * ticked examples. It keeps no state, since the caller decides visibility and supplies the texts.
 * The texts scroll while the close button stays below them, outside the scroll view.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { SheetCloseButton } from './SheetCloseButton';

export type IRSCategoryTipProps = {
  /**
   * Owned by the caller, which has to set it to false in response to onClose.
   */
  isVisible: boolean;
  title: string;
  description: string;
  /**
   * Each text also serves as the React key of its row, so the texts must differ from one another.
   * Left out or empty, the divider, the EXAMPLE label and the card disappear together.
   */
  examples?: readonly string[];
  onClose: () => void;
};

export const IRSCategoryTip = (props: IRSCategoryTipProps) => {
  // The default covers an undefined list, so the length check and the map below need no guard of
  // their own.
  const { isVisible, title, description, examples = [], onClose } = props;
  return (
    <DynamicBottomSheet
      isVisible={isVisible}
      onClose={onClose}
      portalName="IRSCategoryTaxTipsBottomsheet"
      logEvent={{ shortDesc: 'ExpenseIRSCategoryTip' }}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={tipStyles.scroll}
        contentContainerStyle={tipStyles.column}
      >
        <View style={tipStyles.texts}>
          <Text type="XS" color={themeColor.velmorGreen}>
            IRS CATEGORY TIP
          </Text>
          <Text type="L" fontWeight="SemiBold" accessibilityRole="header">
            {title}
          </Text>
          <Text type="BASE" color={themeColor.offWhite}>
            {description}
          </Text>
        </View>
        {examples.length > 0 ? (
          <>
            <View style={tipStyles.line} />
            <Text type="XS" color={themeColor.silver}>
              EXAMPLE
            </Text>
            <View style={tipStyles.card}>
              {examples.map((example) => (
                <View key={example} style={tipStyles.example}>
                  <Icon type={Icon.TYPE.TICK} size="XS" color={themeColor.velmorGreen} />
                  <Text type="BASE" style={tipStyles.exampleText}>
                    {example}
                  </Text>
                </View>
              ))}
            </View>
          </>
        ) : null}
      </ScrollView>
      <View style={tipStyles.button}>
        <SheetCloseButton title="Close" />
      </View>
    </DynamicBottomSheet>
  );
};

/**
 * The scroll area does not grow, so short texts leave no gap above the button, but it may shrink,
 * so long texts scroll instead of pushing the button out of the sheet.
 */
const tipStyles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  column: { gap: 16 },
  texts: { gap: 8 },
  line: { height: 1, backgroundColor: themeColor.black80 },
  card: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  example: { flexDirection: 'row', gap: 12, alignItems: 'center' },
  exampleText: { flex: 1 },
  button: { marginTop: 24 },
});
