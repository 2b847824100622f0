/*
 * Shows the review's title and subtitle and, for a limited time, a banner with the info text. One
 * timer starts on mount and hides the banner for as long as the header stays mounted; a new
 * infoText does not bring it back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { InfoBanner } from '../components/InfoBanner';
import type { ReviewTaxProfileParams } from '../flow';

/**
 * In milliseconds, as setTimeout takes it.
 */
const BANNER_TIME = 10_000;

export const ReviewTaxProfileHeader = (
  props: Pick<ReviewTaxProfileParams, 'infoText' | 'title' | 'subTitle'>,
) => {
  const { infoText, title, subTitle } = props;
  const [isBannerShown, setIsBannerShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsBannerShown(false), BANNER_TIME);
    // Stops the timer if the header goes away first, so no state is set after unmounting.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.header}>
      {isBannerShown && infoText ? (
        <InfoBanner text={infoText} color={themeColor.successGreen} />
      ) : null}
      <Text fontSize={20} fontWeight="SemiBold" center accessibilityRole="header">
        {title}
      </Text>
      <Text type="S" color={themeColor.silver} center style={styles.subTitle}>
        {subTitle}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { marginBottom: 24 },
  subTitle: { marginTop: 8 },
});
