/*
 * Draws a text field in a box with an optional title, icon and error message. Its props first pass
 * through getTextInputBoxPropsFromType, which formats the value and turns typed text into what the
 * caller's onChangeText is given. The caller stores that and hands it back as the next value, so a
 * screen that ignores a report leaves the field as it was. Beside that loop it holds only the last
 * typed text and whether the field has the focus.
 */
import { forwardRef, type ReactNode, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { assetIndex } from '@/assets/images';
import { fontFamilyDeterminer } from '@/constants/typography';
import { Text } from '../Text';
import { themeColor, themefonts } from '../theme';
import { inBrowser } from './inBrowser';
import { getTextInputBoxPropsFromType, type TypedProps, typedByHandIn } from './inputTypes';
import { keepCaret } from './keepCaret';

export { getFormattedAmount, getFormattedNumber } from './formats';
export { INPUT_TYPE, type InputType } from './inputTypes';
export { leadTo } from './leadTo';
export { NumberInput } from './NumberInput';

/**
 * TypedProps replaces the field's own props of the same name, since value may be a number here and
 * onChangeText may report one. An intersection without Omit would ask for both signatures at once.
 */
export type TextInputBoxProps = TypedProps &
  Omit<TextInputProps, keyof TypedProps | 'onFocus' | 'onBlur'> & {
    title?: string;
    disabled?: boolean;
    isError?: boolean;
    /**
     * Drawn only while isError is set, so it may be left in place between errors.
     */
    errorMessage?: string;
    /**
     * Drawn only with isLeftIcon, which CURRENCY turns on by itself; without an icon of its own
     * the box shows the dollar image.
     */
    leftIcon?: ReactNode;
    onFocus?: () => void;
    onBlur?: () => void;
    wrapperStyles?: StyleProp<ViewStyle>;
    containerStyles?: StyleProp<ViewStyle>;
    inputStyles?: StyleProp<TextStyle>;
  };

/** Shows the value it is given: the text lives in the screen, not here, once it has been typed. */
export const TextInputBox = forwardRef<TextInput, TextInputBoxProps>(
  function TextInputBox(props, ref) {
    // Needed for NUMBER: "1." is reported as 1, and the value 1 alone would wipe out the point.
    // The typed text is shown as long as it still reads as the current value.
    const [typed, setTyped] = useState<string>();
    // Both limits are taken out so that they don't reach TextInput with fieldProps. Those are
    // spread after the defaults, so a caller can change autoCorrect but not value or ref.
    const {
      type,
      maxNumber: _maxNumber,
      maxDecimals: _maxDecimals,
      value,
      title,
      placeholder = 'Place_holder',
      disabled = false,
      isError = false,
      errorMessage,
      isLeftIcon = false,
      leftIcon,
      multiline = false,
      onFocus,
      onBlur,
      onChange,
      onChangeText,
      wrapperStyles,
      containerStyles,
      inputStyles,
      ...fieldProps
    } = getTextInputBoxPropsFromType(props, typed);
    const typedByHand = typedByHandIn(type);
    const [isFocused, setIsFocused] = useState(false);
    // A field that starts from a default value keeps its own text.
    const empty = props.defaultValue === undefined ? '' : undefined;
    // Null and undefined empty the field, while 0 shows as "0". Formatted kinds already arrive
    // here as text.
    const shown = value == null ? empty : String(value);
    const message = isError ? errorMessage : undefined;
    return (
      <View style={wrapperStyles}>
        {title ? <Text style={boxStyles.title}>{title}</Text> : null}
        <View
          style={[
            boxStyles.box,
            isFocused && boxStyles.focused,
            isError && boxStyles.error,
            containerStyles,
            disabled && boxStyles.disabled,
          ]}
        >
          {isLeftIcon ? (
            <View style={boxStyles.icon}>
              {leftIcon ?? <assetIndex.Dollar width={20} height={20} />}
            </View>
          ) : null}
          <TextInput
            accessibilityLabel={title || placeholder}
            allowFontScaling={false}
            autoCapitalize="none"
            autoCorrect={false}
            editable={!disabled}
            placeholderTextColor={themeColor.silver}
            selectionColor={themeColor.silver}
            {...fieldProps}
            ref={ref}
            value={shown}
            placeholder={placeholder}
            multiline={multiline}
            onChange={(event) => {
              // Has to read the caret now, before the formatted value comes back. Deleting the 2
              // of "1,234" leaves "1,34" with the caret at 2; the field then shows "134" and the
              // caret belongs at 1.
              if (typedByHand) keepCaret(event.target, typedByHand);
              onChange?.(event);
            }}
            onChangeText={(text) => {
              setTyped(text);
              onChangeText?.(text);
            }}
            onFocus={() => {
              onFocus?.();
              setIsFocused(true);
            }}
            onBlur={() => {
              onBlur?.();
              // Leaving the field drops unfinished text, so "1." turns into "1".
              setTyped(undefined);
              setIsFocused(false);
            }}
            style={[boxStyles.field, multiline && boxStyles.multiline, inputStyles]}
          />
        </View>
        {message ? (
          <Text accessibilityLiveRegion="polite" style={boxStyles.message}>
            {message}
          </Text>
        ) : null}
      </View>
    );
  },
);

/**
 * The order in the style list counts: error comes after focused, so a focused field with an error
 * keeps its red border.
 */
const boxStyles = StyleSheet.create({
  title: { color: themeColor.silver, marginBottom: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black90,
    paddingHorizontal: 16,
  },
  focused: { borderColor: themeColor.silver },
  error: { borderColor: themeColor.errorRed },
  disabled: { opacity: 0.5 },
  icon: { marginRight: 10 },
  field: {
    flex: 1,
    alignSelf: 'stretch',
    // A browser's field is as wide as 20 letters unless told otherwise.
    minWidth: 0,
    padding: 0,
    color: themeColor.white,
    backgroundColor: themeColor.black90,
    fontFamily: fontFamilyDeterminer(),
    fontSize: themefonts.font16,
    ...inBrowser,
  },
  multiline: { paddingVertical: 12, textAlignVertical: 'top' },
  message: { color: themeColor.errorRed, marginTop: 8 },
});
