import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { type Edge, SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context';

const ALL: Edge[] = ['top', 'right', 'bottom', 'left'];
const ABOVE_TAB_BAR: Edge[] = ['top', 'right', 'left'];

/** Keeps clear of the device's own bars; a plain view where nobody has measured them. */
export const SafeArea = (props: ViewProps) => {
  const isMeasured = useContext(SafeAreaInsetsContext) !== null;
  const hasTabBarBelow = useContext(BottomTabBarHeightContext) !== undefined;
  if (!isMeasured) return <View {...props} />;
  return <SafeAreaView edges={hasTabBarBelow ? ABOVE_TAB_BAR : ALL} {...props} />;
};
