import type { ClickLogEvent } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { WarningCard } from './index';

type Props = {
  /** How many of what, such as "6 deposits". */
  waiting: string;
  logEvent: ClickLogEvent;
  onPress: () => void;
};

const TEXT = 'Update report by reviewing';

/** Above figures that lack what is still to be decided. */
export const ReviewNudge = ({ waiting, logEvent, onPress }: Props) => (
  <WarningCard title={`${TEXT} ${waiting}`} logEvent={logEvent} onPress={onPress}>
    <Text type="S" color={themeColor.offWhite}>
      {`${TEXT} `}
      <Text type="S" fontWeight="SemiBold">
        {waiting}
      </Text>
    </Text>
  </WarningCard>
);
