import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import { IS_AUTO_FOCUS_ENABLED } from '@/taxProfile/editorTexts';

/** Where Return leads on to the next field, a tap beside the fields need not close the keyboard. */
export const TaxProfileScrollView = ({ style, children, ...settings }: ScrollViewProps) =>
  IS_AUTO_FOCUS_ENABLED ? (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={formStyles.content}
      {...settings}
      style={[scrollsToEdges, style, { flex: 1 }]}
    >
      {children}
    </ScrollView>
  ) : (
    <KeyboardAwareView style={[scrollsToEdges, style]} contentContainerStyle={formStyles.content}>
      {children}
    </KeyboardAwareView>
  );

const formStyles = StyleSheet.create({ content: { paddingTop: 16 } });
