import { LinearGradient } from 'expo-linear-gradient';
import { themeColor } from '../theme';

/** A line that fades out on both sides. */
export const HR = () => (
  <LinearGradient
    colors={[themeColor.offBlack, `${themeColor.white}60`, themeColor.offBlack]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={{ height: 1 }}
  />
);
