/*
 * Lays out the details as a sideways scrolling row of chips that acts as a radio group. It holds
 * no selection itself: a tap hands the detail to the parent, and the chip lights up once the
 * parent passes it back as chosen.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '../Buttons';
import { Text } from '../Text';
import { themeColor } from '../theme';

/**
 * Each detail is also its chip's React key, so the strings must differ from one another.
 */
type Props = {
  /** The details that the IRS category knows. */
  details: readonly string[];
  /**
   * Compared as an exact string; a value outside details, such as '', leaves all chips unchosen.
   */
  chosen: string;
  onChoose: (detail: string) => void;
  disabled?: boolean;
};

/** Asks what an expense was for, where its IRS category leaves that open. */
export const DetailChips = ({ details, chosen, onChoose, disabled }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={chipStyles.strip}
    contentContainerStyle={chipStyles.chips}
    role="radiogroup"
    aria-label="Additional details"
  >
    {details.map((detail) => {
      const isChosen = detail === chosen;
      return (
        <Touchable
          key={detail}
          accessibilityRole="radio"
          aria-checked={isChosen}
          disabled={disabled}
          onPress={() => onChoose(detail)}
          style={[chipStyles.chip, isChosen && chipStyles.chosen]}
        >
          <Text
            type="S"
            fontWeight={isChosen ? 'SemiBold' : 'Regular'}
            color={isChosen ? themeColor.velmorGreen : themeColor.white}
          >
            {detail}
          </Text>
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * A ScrollView grows by default; flexGrow 0 keeps the strip as tall as its chips.
 */
const chipStyles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16 },
  chip: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: themeColor.black60,
    borderRadius: 20,
  },
  chosen: { borderColor: themeColor.velmorGreen },
});
