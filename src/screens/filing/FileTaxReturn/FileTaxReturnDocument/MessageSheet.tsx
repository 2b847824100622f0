/*
 * Draws a bottom sheet from a single nullable message: the sheet is visible exactly while that
 * message is not null, and it keeps no state of its own. A message brings its title and text and
 * may add an icon and up to two buttons, which are drawn only when given. Closing is left to the
 * owner, who passes in close.
 */
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The handler is given close and has to call it itself, since a press alone leaves the sheet open.
 * That lets a button choose whether its own work comes before or after closing.
 */
type SheetButton = { title: string; onPress: (close: () => void) => void };
export type SheetMessage = {
  title: string;
  text: string;
  icon?: IconType;
  primary?: SheetButton;
  secondary?: SheetButton;
};

/**
 * close has to make the message null, as visibility follows from nothing else.
 */
type Props = { message: SheetMessage | null; close: () => void };

/** Says one thing at a time about the return. */
export const MessageSheet = ({ message, close }: Props) => (
  <DynamicBottomSheet isVisible={message !== null} onClose={close} portalName="REVIEW_RETURN">
    {message ? (
      <View style={styles.content}>
        {message.icon ? (
          <View style={styles.icon}>
            <Icon type={message.icon} size="M" color={themeColor.velmorGreen} />
          </View>
        ) : null}
        <Text fontSize={20} fontWeight="SemiBold" center accessibilityRole="header" level={2}>
          {message.title}
        </Text>
        <Text center color={themeColor.silver}>
          {message.text}
        </Text>
        {message.primary ? (
          <PrimaryButton
            title={message.primary.title}
            onPress={() => message.primary?.onPress(close)}
          />
        ) : null}
        {message.secondary ? (
          <SecondaryButton
            title={message.secondary.title}
            onPress={() => message.secondary?.onPress(close)}
          />
        ) : null}
      </View>
    ) : null}
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingBottom: 16 },
  icon: { alignItems: 'center' },
});
