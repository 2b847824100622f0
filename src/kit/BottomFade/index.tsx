import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

/** Lets what scrolls below it fade into the ground at the lower edge. */
export const BottomFade = ({ color }: { color: string }) => (
  <LinearGradient
    colors={[`${color}00`, `${color}E6`]}
    start={{ x: 0, y: 0.5 }}
    end={{ x: 0, y: 1 }}
    style={fadeStyles.fade}
  />
);

const fadeStyles = StyleSheet.create({
  fade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 70,
    zIndex: 9999,
    pointerEvents: 'none',
  },
});
