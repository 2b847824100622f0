import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomFade } from '../BottomFade';
import { type ClickLogEvent, PrimaryButton } from '../Buttons';
import { DriftAnimation } from '../DriftAnimation';
import { Icon, type IconType } from '../Icon';
import { useHeldLowerEdge } from '../Layers';

type Props = {
  icon: IconType;
  iconColor?: string;
  /** Of the strip. */
  ground: string;
  /** Of the screen, into which its content fades above the strip. */
  background: string;
  children: ReactNode;
  buttonTitle: string;
  logEvent: ClickLogEvent;
  onPress: () => void;
};

/** Rises over the end of a screen: a strip that says something about the result, and the way on. */
export const NoticeFooter = (props: Props) => {
  useHeldLowerEdge();
  return (
    <DriftAnimation initialPosition={50} delay={700} style={{ backgroundColor: props.background }}>
      <View style={footerStyles.above}>
        <BottomFade color={props.background} />
      </View>
      <View style={[footerStyles.strip, { backgroundColor: props.ground }]}>
        <Icon type={props.icon} size="XS" color={props.iconColor} />
        <View style={footerStyles.notice}>{props.children}</View>
      </View>
      <View style={footerStyles.button}>
        <PrimaryButton
          title={props.buttonTitle}
          logEvent={props.logEvent}
          onPress={props.onPress}
        />
      </View>
    </DriftAnimation>
  );
};

const footerStyles = StyleSheet.create({
  above: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    height: 70,
    pointerEvents: 'none',
  },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  notice: { flex: 1 },
  button: { padding: 16 },
});
