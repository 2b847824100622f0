import { type ReactNode, useRef } from 'react';
import {
  type GestureResponderEvent,
  Keyboard,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import { isIOS } from '@/platform/device';
import { useFieldAboveKeyboard } from './useFieldAboveKeyboard';

export type KeyboardAwareViewProps = ScrollViewProps & {
  extraScrollHeightIOS?: number;
  extraScrollHeightAndroid?: number;
  /** Where the view ends is measured, so a tab bar below it needs no allowance of its own. */
  viewIsInsideTabBar?: boolean;
  enableOnAndroid?: boolean;
  dontDismissKeyboard?: boolean;
  onPressOutSide?: () => void;
  /** Keeps the end in view whenever the content changes its size, as in a conversation. */
  staysAtEnd?: boolean;
  children?: ReactNode;
};

/** In a browser the tap that chooses a field ends up here as well; a phone's fields keep theirs. */
const isOnField = ({ target }: GestureResponderEvent) =>
  Boolean((target as unknown as Partial<Element>).matches?.(':read-write'));

/** A scrolling form: the field in use stays above the keyboard, a tap beside it closes that. */
export const KeyboardAwareView = (props: KeyboardAwareViewProps) => {
  const {
    extraScrollHeightIOS = 50,
    extraScrollHeightAndroid = 20,
    viewIsInsideTabBar: _measured,
    enableOnAndroid = true,
    dontDismissKeyboard = false,
    onPressOutSide,
    staysAtEnd = false,
    contentContainerStyle,
    children,
    onScroll,
    onContentSizeChange,
    ...scrollProps
  } = props;
  const keyboard = useFieldAboveKeyboard({
    isEnabled: isIOS || enableOnAndroid,
    extraHeight: isIOS ? extraScrollHeightIOS : extraScrollHeightAndroid,
  });
  // Of the beginning of a tap: leaving a field may show its error, which moves the others away.
  const beganOnField = useRef(false);
  const release = () => {
    if (beganOnField.current) return;
    if (!dontDismissKeyboard) Keyboard.dismiss();
    onPressOutSide?.();
  };
  return (
    <View
      style={viewStyles.fill}
      testID="keyboardAwareView"
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => {
        beganOnField.current = isOnField(event);
      }}
      onResponderRelease={release}
      onFocus={keyboard.showField}
    >
      <ScrollView
        {...scrollProps}
        ref={keyboard.scrollView}
        automaticallyAdjustContentInsets={false}
        contentInsetAdjustmentBehavior="never"
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={16}
        onContentSizeChange={(width, height) => {
          onContentSizeChange?.(width, height);
          // Not before the new content is laid out.
          if (staysAtEnd)
            setTimeout(() => keyboard.scrollView.current?.scrollToEnd({ animated: false }), 10);
        }}
        onScroll={(event) => {
          keyboard.offset.current = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        contentContainerStyle={[viewStyles.content, contentContainerStyle]}
      >
        {children}
        <View style={{ height: keyboard.coveredHeight }} />
      </ScrollView>
    </View>
  );
};

const viewStyles = StyleSheet.create({
  fill: { flex: 1 },
  // Not a fixed height: longer forms must scroll.
  content: { flexGrow: 1 },
});
