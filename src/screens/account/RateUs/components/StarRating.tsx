/*
 * Draws the question of a flow above a row of five stars and reports the star that is pressed. The
 * rating itself lives with the caller: a press is logged together with its flow, then handed to
 * setUserRating, and comes back as the userRating prop that fills the stars. To screen readers the
 * row is a radio group, so the star equal to the rating is the checked one, while the stars up to
 * it are drawn filled: with a rating of 3, stars 1 to 3 are filled and star 3 is checked.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { type RatingsFlow, ScreenData } from '../data/flows';

type Props = { flow: RatingsFlow; userRating: number; setUserRating: (stars: number) => void };

export const StarRating = ({ flow, userRating, setUserRating }: Props) => {
  // Choosing the current star again logs once more and sets the same number; there is no press
  // that takes the rating back to 0.
  const choose = (star: number) => {
    logClickEvent({
      short_desc: 'AppRateAndFeedbackStarSelected',
      text: `${star}`,
      type: CLICK_EVENT_TYPE.IMAGE,
      extraParams: { flow },
    });
    setUserRating(star);
  };
  return (
    <View style={styles.block}>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        {ScreenData[flow].mainQuestion}
      </Text>
      <View style={styles.stars} role="radiogroup" aria-label="Stars">
        {[1, 2, 3, 4, 5].map((star) => (
          <Touchable
            key={star}
            accessibilityRole="radio"
            accessibilityLabel={star === 1 ? '1 star' : `${star} stars`}
            aria-checked={star === userRating}
            onPress={() => choose(star)}
            style={styles.star}
          >
            <Icon
              type={star <= userRating ? Icon.TYPE.STAR_FILLED : Icon.TYPE.STAR}
              size={Icon.SIZES.M}
              color={themeColor.velmorYellow}
            />
          </Touchable>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: 24 },
  stars: { flexDirection: 'row', justifyContent: 'center' },
  star: { padding: 10 },
});
