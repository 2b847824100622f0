/*
 * Shows the rating question above five stars that act as one radio group. The parent owns the
 * number of stars; a press logs the choice and hands it up, and the stars redraw from the value
 * that comes back.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/Buttons';
import { pressBySpace } from '@/common/CheckBox/pressBySpace';
import { Icon } from '@/common/Icon';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { RATING_QUESTION, type RatingsFlow } from '../data/flows';

type Props = { flow: RatingsFlow; stars: number; setStars: (stars: number) => void };

export const StarRating = ({ flow, stars, setStars }: Props) => {
  // Shared by touch and the space key. Pressing the star that is already chosen logs and sets it
  // again, as nothing compares the two.
  const choose = (star: number) => {
    logClickEvent({
      short_desc: 'AppRateAndFeedbackStarSelected',
      text: `${star}`,
      type: CLICK_EVENT_TYPE.IMAGE,
      extraParams: { flow },
    });
    setStars(star);
  };
  // Filling and checking differ: with stars at 3, stars 1 to 3 are filled but only the third is
  // checked. At 0 none is filled or checked.
  return (
    <View style={styles.block}>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
        {RATING_QUESTION}
      </Text>
      <View style={styles.stars} role="radiogroup" aria-label="Stars">
        {[1, 2, 3, 4, 5].map((star) => (
          <Touchable
            key={star}
            accessibilityRole="radio"
            accessibilityLabel={star === 1 ? '1 star' : `${star} stars`}
            aria-checked={star === stars}
            {...pressBySpace(() => choose(star))}
            onPress={() => choose(star)}
            style={styles.star}
          >
            <Icon
              type={star <= stars ? Icon.TYPE.STAR_FILLED : Icon.TYPE.STAR}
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
