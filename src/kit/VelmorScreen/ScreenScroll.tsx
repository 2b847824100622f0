import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { letKeysScroll } from '@/platform/reach';

/** For content with nothing in it to press: the keyboard can scroll it too. */
export const ScreenScroll = ({ onContentSizeChange, ...others }: ScrollViewProps) => {
  const view = useRef<ScrollView>(null);
  const check = () => letKeysScroll(view.current?.getScrollableNode());
  useEffect(check);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...others}
      ref={view}
      onContentSizeChange={(width, height) => {
        check();
        onContentSizeChange?.(width, height);
      }}
    />
  );
};
