/*
 * Shows the referral steps as a bulleted list in a bordered box, with the wording taken from the
 * shared invite copy.
 */
import { StyleSheet, View } from 'react-native';
import { LI, UL } from '@/common/List';
import { getReferEarnCopies } from '@/common/ReferAndEarn';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

/**
 * Copy without steps leaves the list empty instead of failing. The step texts are the keys, so
 * they must differ.
 */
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
