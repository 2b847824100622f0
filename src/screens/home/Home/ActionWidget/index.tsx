/*
 * Shows the next step of the tax year as a bar that slides up from the lower edge and opens a deep
 * link when pressed. The hook decides which record is shown and which title is on its way in; Bar
 * draws them and, through Title, hands back takeIncoming once the change of titles has played.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ActionWidgetRecord } from '@/contract/records/actionWidgets';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { postLogActionWidget } from '@/services/api/recommendations';
import { LinkButton } from '@/shared/LinkButton';
import { Title } from './Title';
import { useActionWidget } from './useActionWidget';

export const WIDGET_HEIGHT = 40;

/**
 * More than WIDGET_HEIGHT, so the bar starts wholly out of sight: its top edge begins 60 under the
 * lower edge.
 */
const BELOW = 100;

type BarProps = {
  widget: ActionWidgetRecord;
  appYear: number;
  incomingTitle?: string;
  takeIncoming: () => void;
};

const Bar = ({ widget, appYear, incomingTitle, takeIncoming }: BarProps) => {
  const { id, header, logs_required } = widget;
  const offset = useSharedValue(BELOW);
  // Runs once per mount. A new record reuses the mounted bar and only changes its title; after a
  // spell without a widget the bar mounts anew and rises again.
  useEffect(() => {
    offset.value = withTiming(0, { duration: 800 });
  }, [offset]);
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));
  // Logging must not hold up the press: nothing waits for the request, and a failure is swallowed.
  const report = () => {
    if (!logs_required) return;
    postLogActionWidget({ year: appYear, widget_id: id, info: 'clicked' }).catch(() => undefined);
  };
  return (
    <Animated.View style={[styles.place, rising]}>
      <LinkButton
        Component={Touchable}
        to={header.link}
        onPress={({ navigateToDeeplink }) => {
          report();
          navigateToDeeplink();
        }}
        style={[styles.bar, { backgroundColor: header.bg_color }]}
      >
        <Title
          title={header.title}
          color={header.font_color}
          incomingTitle={incomingTitle}
          onReplaced={takeIncoming}
        />
        <Icon type="CHEVRON_RIGHT" size="XS" color={themeColor.white} />
      </LinkButton>
    </Animated.View>
  );
};

type WidgetProps = { isFocused: boolean; setActionWidgetVisible: (isVisible: boolean) => void };

/** A bar over the lower edge of the home that leads to the next step of the tax year. */
export const ActionWidget = (props: WidgetProps) => {
  const { widget, ...others } = useActionWidget(props.isFocused, props.setActionWidgetVisible);
  return widget ? <Bar widget={widget} {...others} /> : null;
};

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: WIDGET_HEIGHT,
    paddingHorizontal: MARGIN_SIDE,
  },
});
