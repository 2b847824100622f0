/*
 * Shows a drawer with radio options for the separate office. The choice is kept inside the drawer
 * until Save, which hands it to the caller and closes. Closing by the cross or by a press outside
 * goes through onClose alone, so the caller's answer stays untouched.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SEPARATE_OFFICE_ANSWER } from '@/constants/taxProfileVocabulary';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { risen } from '@/kit/styles/risen';
import { tappableArea, themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { trackDrawerOpen } from '@/services/analytics/events';

type SeparateOfficeOption = { text: string; value: string };

type Props = {
  isOpen: boolean;
  /**
   * The stored value of an option, not its text.
   */
  savedAnswer: string;
  /**
   * Receives the whole option; the caller decides which part of it to keep.
   */
  saveAnswer: (option: SeparateOfficeOption) => void;
  onClose: () => void;
  /** Of the caller, for the events. */
  screen: string;
};

const OPTIONS: readonly SeparateOfficeOption[] = Object.values(SEPARATE_OFFICE_ANSWER);
/**
 * Stands in when the saved answer matches no option, so that selected is never undefined.
 */
const NO_OPTION: SeparateOfficeOption = { text: '', value: '' };

/**
 * The initial selection is looked up once, on mount. A later change of savedAnswer does not move a
 * selection already being made.
 */
const Choice = ({ savedAnswer, saveAnswer, onClose, screen }: Props) => {
  const [selected, setSelected] = useState(
    () => OPTIONS.find(({ value }) => value === savedAnswer) ?? NO_OPTION,
  );

  // Reads the current screen name without making it a dependency, so a changed name does not log
  // another opening.
  const logOpening = useEffectEvent(() =>
    trackDrawerOpen({ short_desc: 'separate_office_drawer', screen }),
  );
  // The empty list means one event per mount, not one per render or selection.
  useEffect(() => logOpening(), []);

  // The answer goes out before the drawer closes, so the caller has it by the time it reacts to
  // onClose.
  const save = () => {
    saveAnswer(selected);
    onClose();
  };
  return (
    <View style={sheetStyles.sheet}>
      <Touchable
        accessibilityLabel="Close"
        hitSlop={tappableArea.imgIcon}
        onPress={onClose}
        style={sheetStyles.close}
      >
        <Icon type={Icon.TYPE.CROSS} size={Icon.SIZES.M} color={themeColor.white} />
      </Touchable>
      <View role="radiogroup" aria-label="Do you have a separate office?">
        {OPTIONS.map((option) => (
          <CheckBoxWithTitle
            key={option.value}
            isRadio
            title={option.text}
            checked={option.value === selected.value}
            onPress={() => setSelected(option)}
          />
        ))}
      </View>
      <PrimaryButton title="Save" onPress={save} />
    </View>
  );
};

/**
 * The selection lives in the inner component and not here, so it belongs to the content of the
 * overlay rather than to the overlay's own props.
 */
export const SelectSeparateOfficeOverlay = (props: Props) => (
  <Overlay
    isOpen={props.isOpen}
    animationType="slide"
    onClose={props.onClose}
    onPressOutsideChildren={props.onClose}
    hasCloseButton
  >
    <Choice {...props} />
  </Overlay>
);

/**
 * The sheet sits at the bottom edge over the full width; its lower padding keeps the button clear
 * of that edge.
 */
const sheetStyles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: BUTTON_TO_EDGE,
    ...risen,
  },
  close: { alignSelf: 'flex-start' },
});
