/*
 * Draws the line above a message: a badge, the author's name and the time. Two flags from the
 * caller choose the form, from the bare time up to the full line with a dotted connector over it.
 * The badge can also be used alone, as the reply field does for the user.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/** The user's first letter, or the app's emblem for everybody else. */
export const AuthorBadge = ({ name, isUser }: { name: string; isUser: boolean }) => {
  // Destructuring a string takes its first whole character, so an emoji is not cut in half. An
  // empty name gives an empty badge; "dana" gives "D".
  const [initial = ''] = name;
  return (
    <View style={styles.badge}>
      {isUser ? (
        <Text type="S" fontWeight="SemiBold" color={themeColor.black}>
          {initial.toUpperCase()}
        </Text>
      ) : (
        <assetIndex.VelmorLogo width={16} height={16} />
      )}
    </View>
  );
};

type Props = {
  /** "END_USER" for the user. */
  sender: string;
  name?: string;
  time: string;
  /** The author changes here: a line leads down from the message above. */
  showSender: boolean;
  /**
   * Counts when showSender is false: true then still gives the full line, without the connector.
   * With showSender true the badge is drawn either way.
   */
  showIcon: boolean;
};

/** Who wrote a message, and when. */
export const AuthorLine = ({ sender, name = '', time, showSender, showIcon }: Props) => {
  const isUser = sender === 'END_USER';
  const timeText = (
    <Text type="S" color={themeColor.silver}>
      {time}
    </Text>
  );
  // A message that continues the same author's run needs no badge or name, so the time moves to
  // the right edge.
  if (!showSender && !showIcon) return <View style={styles.onlyTime}>{timeText}</View>;
  return (
    <View>
      {showSender ? (
        <View style={styles.connector}>
          <assetIndex.VerticleDottedLine width={2} height={32} />
        </View>
      ) : null}
      <View style={styles.line}>
        <AuthorBadge name={name} isUser={isUser} />
        <Text type="S" fontWeight="SemiBold" numberOfLines={1} style={styles.name}>
          {isUser ? 'You' : name}
        </Text>
        {timeText}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.white,
  },
  connector: { width: 28, alignItems: 'center', paddingVertical: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  name: { flex: 1 },
  onlyTime: { alignItems: 'flex-end', marginTop: 12, marginBottom: 8 },
});
