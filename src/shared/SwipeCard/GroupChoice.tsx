/*
 * Shows two radio buttons side by side and reports a press through the callback of the one
 * pressed. The choice itself lives with the caller: nothing changes here until a new value of
 * chosen comes in. Both buttons share a borderless look that the caller can override.
 */
import { StyleSheet, View } from 'react-native';
import { RenderRadioButton } from '@/kit/RadioCard';
import type { RenderRadioButtonProps } from '@/kit/RadioCard/RenderRadioButton';
import { themeColor, themefonts } from '@/kit/theme';

type Props = {
  /**
   * While it is left out, neither button is checked.
   */
  chosen?: 'oneAtATime' | 'allTogether';
  onOneAtATime: () => void;
  onAllTogether: () => void;
  /**
   * Spread after the plain look, so a style given here replaces the default one whole: a
   * titleStyle with just a colour loses the font size and the left margin.
   */
  look?: Pick<
    RenderRadioButtonProps,
    'titleStyle' | 'checkBoxTitleActiveStyles' | 'iconStyle' | 'checkBoxStyle'
  >;
};

/** One at a time or all together: how the transactions of one merchant are decided. */
export const GroupChoice = ({ chosen, onOneAtATime, onAllTogether, look }: Props) => (
  <View accessibilityRole="radiogroup" style={choiceStyles.row}>
    <RenderRadioButton
      value="oneAtATime"
      title="One at a time"
      isChecked={chosen === 'oneAtATime'}
      onPress={onOneAtATime}
      {...plainLook}
      {...look}
    />
    <RenderRadioButton
      value="allTogether"
      title="All together"
      isChecked={chosen === 'allTogether'}
      onPress={onAllTogether}
      {...plainLook}
      {...look}
    />
  </View>
);

const choiceStyles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  option: {
    marginBottom: 0,
    paddingHorizontal: 0,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  title: { fontSize: themefonts.font16, marginLeft: 8, color: themeColor.white },
  icon: { tintColor: themeColor.white },
});

const plainLook = {
  checkBoxStyle: choiceStyles.option,
  titleStyle: choiceStyles.title,
  iconStyle: choiceStyles.icon,
};
