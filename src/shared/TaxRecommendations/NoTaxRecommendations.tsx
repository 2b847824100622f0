/*
 * Shows a small card saying that nothing new has come in, and logs an event each time its screen
 * gets the focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';

export const NoTaxRecommendations = () => {
  // The callback is kept stable: a new one on each render would log again while the screen stays
  // in focus.
  useFocusEffect(
    useCallback(() => {
      logInfoEvent({ short_desc: 'no_new_recommendations', screen: 'HomeScreen' });
    }, []),
  );
  return (
    <View style={styles.box}>
      <Text center color={themeColor.silver}>
        No new tax recommendations
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    marginHorizontal: MARGIN_SIDE,
    padding: 24,
    borderRadius: 12,
    backgroundColor: themeColor.cardBlack,
  },
});
