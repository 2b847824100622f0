/*
 * Draws a text field with one button at its right end that changes with the text: while the field
 * is empty it focuses the input, otherwise it clears it. The text belongs to the parent, which
 * passes value and hears of changes through onChangeText; only the focus is kept here, to choose
 * the border. Other props of TextInput are handed on to the input.
 */
import { forwardRef, useImperativeHandle, useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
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
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { inBrowser } from '@/kit/TextInputBox/inBrowser';
import { themeColor } from '@/kit/theme';

/**
 * The focus callbacks are declared anew without an event, since the field calls them with no
 * arguments.
 */
export type TransactionSearchInputProps = Omit<TextInputProps, 'onFocus' | 'onBlur'> & {
  placeHolderTextColor?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  onClear?: () => void;
  searchIcon?: ImageSourcePropType;
  cancelIcon?: ImageSourcePropType;
  searchContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default border for the focused field; it is not merged with it.
   */
  activeSearchContainerBorderStyle?: ViewStyle;
  nonActiveSearchContainerBorderStyle?: ViewStyle;
  /**
   * Takes the place of the default input style as a whole, so a caller that sets it must also
   * bring the flex, height, padding and colour it wants.
   */
  searchInputStyle?: StyleProp<TextStyle>;
  customSearchIconStyles?: StyleProp<ImageStyle>;
  customCancelIconStyles?: StyleProp<ImageStyle>;
};

/** A search field whose icon looks for, or clears, the text. */
export const TransactionSearchInput = forwardRef<TextInput, TransactionSearchInputProps>(
  function TransactionSearchInput(props, ref) {
    const {
      placeholder = 'Search',
      placeHolderTextColor = '#717171',
      value,
      onChangeText,
      onFocus,
      onBlur,
      onClear,
      searchIcon = assetIndex.search,
      cancelIcon,
      searchContainerStyle,
      activeSearchContainerBorderStyle = styles.active,
      nonActiveSearchContainerBorderStyle = styles.idle,
      searchInputStyle = styles.input,
      customSearchIconStyles,
      customCancelIconStyles,
      ...inputProps
    } = props;
    const input = useRef<TextInput>(null);
    // The field needs the input itself for focus and clear, so it keeps its own ref and hands the
    // same input to the parent. The cast hides the null from the parent's type.
    useImperativeHandle(ref, () => input.current as TextInput);
    const [isFocused, setIsFocused] = useState(false);
    // True for undefined as well as for '', so a field without a value prop keeps showing the
    // search icon.
    const isEmpty = !value;

    const clear = () => {
      // Empties the native input at once; the call below then tells the parent, whose value would
      // otherwise bring the old text back. onClear comes last, when the parent has already been
      // given ''.
      input.current?.clear();
      onChangeText?.('');
      onClear?.();
    };
    // Without a picture from the caller, the cross is drawn as an icon inside a View, hence the
    // cast of the image styles.
    const cancelPicture = cancelIcon ? (
      <Image source={cancelIcon} style={[styles.picture, styles.cancel, customCancelIconStyles]} />
    ) : (
      <View style={[styles.cancel, customCancelIconStyles as StyleProp<ViewStyle>]}>
        <Icon type={Icon.TYPE.CROSS_FILLED} size={Icon.SIZES.XS} color={themeColor.white} />
      </View>
    );

    // In the container, searchContainerStyle comes last and can override either border. In the
    // input, the label and autoCorrect stand before the spread and can be replaced by the caller,
    // while the ref, the value and the handlers stand after it and cannot.
    return (
      <View
        style={[
          styles.container,
          isFocused ? activeSearchContainerBorderStyle : nonActiveSearchContainerBorderStyle,
          searchContainerStyle,
        ]}
      >
        <TextInput
          accessibilityLabel={placeholder}
          autoCorrect={false}
          {...inputProps}
          ref={input}
          value={value}
          placeholder={placeholder}
          placeholderTextColor={placeHolderTextColor}
          onChangeText={onChangeText}
          onFocus={() => {
            // The border follows this state; the caller's callback is run in addition.
            setIsFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          style={[inBrowser, searchInputStyle]}
        />
        <Touchable
          accessibilityLabel={isEmpty ? 'Search' : 'Clear'}
          onPress={isEmpty ? () => input.current?.focus() : clear}
          style={styles.icon}
        >
          {isEmpty ? (
            <Image
              source={searchIcon}
              resizeMode="contain"
              style={[styles.picture, styles.search, customSearchIconStyles]}
            />
          ) : (
            cancelPicture
          )}
        </Touchable>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 46,
    borderRadius: 8,
    backgroundColor: themeColor.black90,
  },
  active: { borderWidth: 0.6, borderColor: themeColor.silver },
  idle: { borderWidth: 0.5, borderColor: themeColor.grey },
  input: {
    flex: 1,
    height: '100%',
    minWidth: 0,
    paddingHorizontal: 16,
    color: themeColor.white,
    fontSize: 16,
    fontFamily: fontFamilyDeterminer(),
  },
  icon: {
    height: '100%',
    width: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 8,
    borderBottomRightRadius: 8,
  },
  picture: { width: 20, height: 20 },
  search: { tintColor: themeColor.velmorGreen, opacity: 0.4 },
  cancel: { opacity: 0.7 },
});
