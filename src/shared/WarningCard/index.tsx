/*
 * Draws a pressable strip with a warning icon, the caller's content and a chevron. Press and log
 * event are handed to `Touchable`, and the component keeps no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { type ClickLogEvent, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';

/**
 * `title` is not drawn: what people read comes from `children`, so the two have to be kept in step
 * by the caller.
 */
type Props = {
  /** What the analytics call the press. */
  title: string;
  logEvent?: ClickLogEvent;
  onPress: () => void;
  children: ReactNode;
};

/** A strip across the screen that leads to what needs attention. */
export const WarningCard = ({ title, logEvent, onPress, children }: Props) => (
  <Touchable
    variant={CLICK_EVENT_TYPE.TAB}
    title={title}
    logEvent={logEvent}
    onPress={onPress}
    style={styles.strip}
  >
    <Icon type={Icon.TYPE.WARNING_FILLED} size="XS" color={themeColor.velmorYellow} />
    <View style={styles.content}>{children}</View>
    <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.offWhite} />
  </Touchable>
);

/**
 * `content` takes the width left between the icons, which keeps the chevron at the right edge
 * however short the text is.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: '#362600',
    backgroundColor: '#5D4101',
  },
  content: { flex: 1 },
});
