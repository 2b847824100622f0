/*
 * Draws the top bar of the chat window, with a gradient title and, if the owner supplies one, an
 * action button beside it. The bar keeps no state and runs the action's handler as given; closing
 * the chat, if wanted, is up to that handler.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { GradientText } from '@/kit/GradientText';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

export type HeaderAction = {
  /**
   * Spread into Icon, with the size set afterwards, so the bar decides the size.
   */
  icon: { type: IconType; color: string };
  /**
   * Serves both as the visible text and as the title given to Touchable.
   */
  title: string;
  onPress: () => void;
};

const TITLE = 'Ask AI';

export const Header = ({ headerAction }: { headerAction?: HeaderAction }) => (
  <View style={styles.bar}>
    <GradientText
      type="L"
      fontWeight="SemiBold"
      accessibilityRole="header"
      gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
      alternateColor={themeColor.velmorGreen}
    >
      {TITLE}
    </GradientText>
    {headerAction ? (
      <Touchable
        title={headerAction.title}
        onPress={headerAction.onPress}
        logEvent={{ shortDesc: 'ask_ai_chat_header_Action' }}
        style={styles.action}
      >
        <Icon {...headerAction.icon} size="XS" />
        <Text type="S" fontWeight="SemiBold">
          {headerAction.title}
        </Text>
      </Touchable>
    ) : null}
  </View>
);

/**
 * The bar rounds its own upper corners by 8 to match the window, which does not clip its children;
 * square corners would stick out. The minimum height keeps the bar equally tall with and without
 * an action, as long as the content fits.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: themeColor.black90,
  },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: themeColor.black70,
  },
});
