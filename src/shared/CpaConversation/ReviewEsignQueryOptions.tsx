/*
 * Lists ready answers under a heading, each as a row that hands its own message to its own
 * onClick. With no options it renders nothing, so the heading never stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The message is the row's text and its key as well, so two answers in one list need different
 * messages.
 */
export type ReadyAnswer = { message: string; onClick: (message: string) => unknown };

/** Answers that need no typing. */
export const ReviewEsignQueryOptions = ({ options = [] }: { options?: readonly ReadyAnswer[] }) =>
  options.length === 0 ? null : (
    <View style={styles.box}>
      <Text fontWeight="SemiBold" accessibilityRole="header" level={2} style={styles.title}>
        Help us make it right:
      </Text>
      {options.map(({ message, onClick }, index) => (
        <Touchable
          key={message}
          onPress={() => onClick(message)}
          style={[styles.option, index > 0 && styles.divided]}
        >
          <Text type="BASE" color={themeColor.velmorGreen}>
            {message}
          </Text>
        </Touchable>
      ))}
    </View>
  );

/**
 * "divided" goes on rows from the second on: three answers get two lines, and none lies directly
 * under the title.
 */
const styles = StyleSheet.create({
  box: { marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  title: { marginBottom: 4 },
  option: { paddingVertical: 14 },
  divided: { borderTopWidth: 1, borderTopColor: themeColor.black70 },
});
