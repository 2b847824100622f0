/*
 * Shows a welcome below a drifting gallery of the stories once they are loaded, and a loading
 * overlay until then. The store feeds the screen: an effect asks for the stories while the list is
 * empty, and the selectors redraw the screen when list or status changes. Exploring opens the list
 * of stories and passes on the entry point, by which that screen decides where closing leads. The
 * back handler, the overlay and the arrow share one way back.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { useHeldLowerEdge } from '@/kit/Layers';
import type { ScreenProps } from '@/kit/navigation/types';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { fetchSharableStories } from '@/services/actions/sharableStories';
import {
  selectSharableStories,
  selectSharableStoriesStatus,
} from '@/store/selectors/sharableStories';
import { dispatch } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { DriftingGallery } from './components/DriftingGallery';

const SCREEN = 'SharableStories.IntroLanding';
const BackArrow = assetIndex.BlackRoundedArrowBack;

const Welcome = ({ onExplore }: { onExplore: () => void }) => {
  // Called in here and not in IntroLanding, so that it takes effect only while the welcome is
  // mounted, which is after loading.
  useHeldLowerEdge();
  return (
    <View style={styles.welcome}>
      <View accessible accessibilityRole="header" aria-label="Welcome to Velmor Stories">
        <Text type="H5" fontWeight="SemiBold" center>
          Welcome to
        </Text>
        <Image source={assetIndex.velmorStories} style={styles.logo} />
      </View>
      <Text center style={styles.promise}>
        Deduct. Learn. Share
      </Text>
      <Touchable onPress={onExplore} style={styles.explore}>
        <Text fontWeight="SemiBold" color={themeColor.black}>
          Explore stories
        </Text>
        <Image source={assetIndex.leftLongArrow} style={styles.arrow} />
      </Touchable>
    </View>
  );
};

/** Welcomes people to the stories about their own deductions. */
export const IntroLanding = ({ navigation, route }: ScreenProps<typeof SCREEN>) => {
  const stories = useSelector(selectSharableStories);
  // Any other status keeps the overlay up, even when the list already holds stories.
  const isLoaded = useSelector(selectSharableStoriesStatus) === REDUX_STATUS.SUCCEEDED;
  const goBack = useGoBack();
  useBackHandler(goBack);
  useEffect(() => {
    if (stories.length === 0) void dispatch(fetchSharableStories());
  }, [stories]);

  // This early return stands below all the hooks, since React needs the same hooks in the same
  // order on each render.
  if (!isLoaded)
    return (
      <CompStatusOverlay2
        isVisible
        overlayType={OVERLAY_TYPE.LOADING}
        screen={SCREEN}
        onBack={goBack}
      />
    );
  // Back stands last because it is placed absolutely, and later siblings are drawn over earlier
  // ones.
  return (
    <SafeAreaView style={styles.screen}>
      <DriftingGallery stories={stories} />
      <Welcome
        onExplore={() =>
          navigation.navigate('SharableStories.StoriesList', {
            entryPoint: route.params?.entryPoint,
          })
        }
      />
      <Touchable accessibilityLabel="Back" hitSlop={8} onPress={goBack} style={styles.back}>
        <BackArrow width={36} height={36} />
      </Touchable>
    </SafeAreaView>
  );
};

/**
 * A scaleX of -1 mirrors the arrow, so that it points the other way from the picture in the
 * assets.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.black },
  back: { position: 'absolute', top: 16, left: 16 },
  welcome: { alignItems: 'center', paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  logo: { width: 200, height: 34, marginTop: 8 },
  promise: { marginTop: 8, opacity: 0.7 },
  explore: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 24,
    paddingVertical: 14,
    paddingHorizontal: 24,
    borderRadius: 28,
    backgroundColor: themeColor.white,
  },
  arrow: { width: 20, height: 20, tintColor: themeColor.black, transform: [{ scaleX: -1 }] },
});
