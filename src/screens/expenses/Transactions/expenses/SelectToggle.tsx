/*
 * A text button without state of its own: isSelecting, given by the parent, picks the label, the
 * color and the handler together, so they always agree.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';

type Props = { isSelecting: boolean; onSelect: () => void; onCancel: () => void };

/** Begins the selection of many expenses, or leaves it. */
export const SelectToggle = ({ isSelecting, onSelect, onCancel }: Props) => {
  // Names what a press will do, not the current mode, and serves as the button's title too.
  const text = isSelecting ? 'Cancel' : 'Select';
  return (
    <Touchable
      hitSlop={tappableArea.imgIcon}
      title={text}
      variant={CLICK_EVENT_TYPE.OPTION}
      logEvent={{ shortDesc: 'ToggleSelectMode' }}
      onPress={isSelecting ? onCancel : onSelect}
    >
      <Text
        fontWeight="SemiBold"
        color={isSelecting ? themeColor.errorRed : themeColor.velmorGreen}
      >
        {text}
      </Text>
    </Touchable>
  );
};
