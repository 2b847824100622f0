/*
 * Shows the referral steps as a bulleted list in a framed box. They come from the same
 * INVITE_SCREEN copy as the headings of the invite screen. The text of a step is its key, so steps
 * must differ; without steps the title stands above an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { LI, UL } from '@/kit/List';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getReferEarnCopies } from '@/shared/ReferAndEarn';

export const ReferAndEarnHowItWorks = () => (
  <View style={styles.box}>
    <Text fontSize={20} fontWeight="SemiBold" accessibilityRole="header" level={2}>
      How it works
    </Text>
    <View>
      <UL>
        {getReferEarnCopies('INVITE_SCREEN').steps?.map((step) => (
          <LI key={step}>
            <Text color={themeColor.offWhite}>{step}</Text>
          </LI>
        ))}
      </UL>
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 16,
    padding: 20,
    borderWidth: 1,
    borderColor: themeColor.cardBlack,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
});
