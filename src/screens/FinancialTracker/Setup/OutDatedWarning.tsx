import { useEffect } from 'react';
import { View } from 'react-native';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { WarningCard } from '@/common/WarningCard';
import { logInfoEvent } from '@/services/analytics/events';

const LOG = { shortDesc: 'refresh_widget_click', screen: 'FinancialTracker' };
const TEXT = 'Update report by reviewing';

/** Above figures that lack what is still to be decided. */
export const OutDatedWarning = ({ count, onPress }: { count: number; onPress: () => void }) => {
  useEffect(() => logInfoEvent({ short_desc: 'transaction_review_nudge' }), []);
  const waiting = `${count} transactions`;
  return (
    <View>
      <WarningCard title={`${TEXT} ${waiting}`} logEvent={LOG} onPress={onPress}>
        <Text type="S" color={themeColor.offWhite}>
          {`${TEXT} `}
          <Text type="S" fontWeight="SemiBold">
            {waiting}
          </Text>
        </Text>
      </WarningCard>
    </View>
  );
};
