import { View } from 'react-native';
import { trackPopUpOpen } from '@/services/analytics/events';
import { BackAwareModal } from '../Overlay/BackAwareModal';
import { styles } from '../styles';
import { LoadingView } from './LoadingView';
import { watchLoading } from './loadingWatch';
import { useShowings } from './useShowings';

export type LoadingOverlayProps = {
  isVisible?: boolean;
  screen?: string;
  /** False: a plain view in place, shown as long as it is rendered. */
  overlay?: boolean;
  /** Milliseconds before the animation comes. */
  quietFor?: number;
};

export const LoadingOverlay = ({ isVisible, screen, overlay, quietFor }: LoadingOverlayProps) => {
  useShowings(isVisible, true, () =>
    watchLoading('Loading', screen, () =>
      trackPopUpOpen({ short_desc: 'LoadingOverlay', platformsInfo: { webengage: false } }),
    ),
  );
  const loader = (
    <View style={styles.overlayStyle}>
      <LoadingView quietFor={quietFor} />
    </View>
  );
  if (overlay === false) return loader;
  return isVisible ? <BackAwareModal transparent>{loader}</BackAwareModal> : null;
};
