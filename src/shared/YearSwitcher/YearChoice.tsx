/*
 * Offers the two tax years as radio buttons, each with an optional tag at its right end. The
 * choice belongs to the caller: `chosen` marks a row, and a press goes out through `onChoose`
 * without changing anything here.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { APP_CURR_YEAR, APP_PREV_YEAR, type AppYearMap } from '@/constants/years';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The order of the rows. `SwitchAppYearDrawer` also checks its choice against this list before it
 * lets people save.
 */
export const YEARS = [APP_CURR_YEAR, APP_PREV_YEAR];

type Props = {
  /**
   * A year that is not in `YEARS` leaves both rows unchecked.
   */
  chosen: number;
  onChoose: (year: number) => void;
  /** A short text beside a year. */
  tags?: AppYearMap<string | undefined>;
  /**
   * Applied after the tag's own text style, so its values win.
   */
  tagTextStyle?: StyleProp<TextStyle>;
};

export const YearChoice = ({ chosen, onChoose, tags, tagTextStyle }: Props) => (
  <View role="radiogroup" style={styles.years}>
    {YEARS.map((year) => {
      // An undefined or empty tag draws no badge and stays out of the label. As the title is a
      // view and not a string, the label spells it out: 2024 with the tag "Filed" is read as
      // "2024, Filed".
      const tag = tags?.[year];
      const isChosen = year === chosen;
      return (
        <CheckBoxWithTitle
          key={year}
          isRadio
          accessibilityLabel={tag ? `${year}, ${tag}` : String(year)}
          checked={isChosen}
          onPress={() => onChoose(year)}
          title={
            <View style={styles.title}>
              <Text fontSize={18} color={isChosen ? themeColor.white : themeColor.silver}>
                {year}
              </Text>
              {tag ? (
                <View style={styles.tag}>
                  <Text fontWeight="SemiBold" style={[styles.tagText, tagTextStyle]}>
                    {tag}
                  </Text>
                </View>
              ) : null}
            </View>
          }
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  years: { marginBottom: 16 },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginLeft: 10,
    marginVertical: 5,
  },
  tag: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: themeColor.black70,
  },
  tagText: { fontSize: 10, lineHeight: 14, letterSpacing: 0.7 },
});
