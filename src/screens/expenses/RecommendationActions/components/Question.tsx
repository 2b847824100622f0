/*
 * Shows the question above the expenses, with an explanation and optional details. Long details
 * start shortened, and "View more" opens them for as long as the component stays mounted; there is
 * no way to fold them again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor, themefonts } from '@/kit/theme';

/**
 * Longest text, in characters, that is shown whole from the start.
 */
const SHORT = 120;

type Props = { title?: string; explanation?: string; details?: string };

/** What the user is asked about the expenses below, and why. */
export const Question = ({ title, explanation, details = '' }: Props) => {
  // Details of 120 characters are shown whole; 121 are cut to 117 plus three dots, 120 again. The
  // length is judged on the first render only.
  const [isWhole, setIsWhole] = useState(details.length <= SHORT);
  return (
    <View style={styles.box}>
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header">
        {title}
      </Text>
      <Text fontSize={themefonts.font14} style={styles.text}>
        {explanation}
      </Text>
      {details ? (
        <Text fontSize={themefonts.font14} style={styles.text}>
          {isWhole ? details : `${details.slice(0, SHORT - 3)}...`}
        </Text>
      ) : null}
      {isWhole ? null : (
        <Touchable
          hitSlop={tappableArea.imgIcon}
          onPress={() => setIsWhole(true)}
          style={styles.more}
        >
          <Text fontSize={themefonts.font12} fontWeight="Bold" color={themeColor.velmorGreen}>
            View more
          </Text>
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { paddingTop: 10, paddingBottom: 20 },
  text: { marginTop: 10, lineHeight: 20 },
  more: { alignSelf: 'flex-start', marginTop: 4 },
});
