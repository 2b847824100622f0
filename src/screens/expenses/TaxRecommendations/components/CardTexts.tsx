/*
 * Shows the texts of a recommendation card, with animated styles that follow whether the card is
 * the active one. Most types have a header above a title and a reason. A recommendation to claim
 * less goes without the header and has a warning icon beside its title, with an animated style of
 * its own.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Icon } from '@/kit/Icon';
import { themeColor, themefonts } from '@/kit/theme';
import {
  GenerateBoldTextString,
  RECOMMENDATION_TYPES,
  type ShownRecommendation,
  useCardEntrance,
} from '@/shared/TaxRecommendations';

type Props = { recommendation: ShownRecommendation; isActive: boolean };

const look = { color: themeColor.offWhite, center: true };

export const CardTexts = ({ recommendation, isActive }: Props) => {
  const { header, subheader, text } = recommendation.CARD;
  const { headerStyle, textStyle, warningStyle } = useCardEntrance(isActive);
  const isDoubt = recommendation.type === RECOMMENDATION_TYPES.CLAIM_LESS_DEDUCTIONS;
  // Built once for two places: alone, or in a row with the warning icon. It has to be able to
  // shrink, because a child of a row keeps its full width by default and a long title would run
  // over the edge.
  const title = (
    <GenerateBoldTextString
      {...look}
      text={subheader}
      fontSize={themefonts.font30}
      numberOfLines={1}
      style={styles.shrinking}
    />
  );
  return (
    <View style={styles.texts}>
      {isDoubt ? null : (
        <Animated.View style={headerStyle}>
          <GenerateBoldTextString {...look} text={header} numberOfLines={1} />
        </Animated.View>
      )}
      <Animated.View style={[styles.reason, textStyle]}>
        {isDoubt ? (
          <View style={styles.doubt}>
            <Animated.View style={warningStyle}>
              <Icon type="WARNING_FILLED" size="M" color={themeColor.velmorYellow} />
            </Animated.View>
            {title}
          </View>
        ) : (
          title
        )}
        <GenerateBoldTextString {...look} text={text} numberOfLines={2} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { alignSelf: 'stretch' },
  reason: { gap: 4 },
  doubt: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
});
