/*
 * Offers the choice between deciding a merchant's deposits one by one or together, and points a
 * tooltip at it when asked to. It keeps no state: the choice and its handlers go straight to
 * `GroupChoice`, while `isAsking` and `onAsked` serve the tooltip.
 */
import { StyleSheet, View } from 'react-native';
import { ToolTip } from '@/kit/ToolTip';
import { themeColor, themefonts } from '@/kit/theme';
import { GroupChoice } from '@/shared/SwipeCard/GroupChoice';

type Props = {
  /**
   * Undefined as long as nothing is chosen.
   */
  chosen?: 'oneAtATime' | 'allTogether';
  onOneAtATime: () => void;
  onAllTogether: () => void;
  /** Asks for the choice that a swipe has to wait for. */
  isAsking: boolean;
  /**
   * Called when the tooltip closes. Its visibility follows `isAsking` alone, so the owner has to
   * turn that off here.
   */
  onAsked: () => void;
};

/** How the deposits of one merchant are decided. */
export const GroupOptions = ({ isAsking, onAsked, ...choice }: Props) => (
  <ToolTip
    variant="INCOME"
    description="First select one of the options"
    isVisible={isAsking}
    onClose={onAsked}
  >
    <View style={optionStyles.row}>
      <GroupChoice {...choice} look={look} />
    </View>
  </ToolTip>
);

const optionStyles = StyleSheet.create({
  row: { alignSelf: 'stretch', backgroundColor: '#212121' },
  option: {
    marginBottom: 0,
    paddingHorizontal: 0,
    paddingVertical: 4,
    borderWidth: 0,
    backgroundColor: 'transparent',
  },
  title: {
    marginLeft: 8,
    fontSize: themefonts.font14,
    color: themeColor.silver,
    textTransform: 'uppercase',
  },
  chosen: { color: themeColor.velmorGreen },
});

/**
 * Built once, so `GroupChoice` gets the same object on each render. It reads `optionStyles` while
 * the module loads and has to stay below it.
 */
const look = {
  checkBoxStyle: optionStyles.option,
  titleStyle: optionStyles.title,
  checkBoxTitleActiveStyles: optionStyles.chosen,
  iconStyle: {},
};
