/*
 * Lays out the stories as a row of pages with their progress, a close button and a footer.
 * useStories holds which story is on show and how to move and share; swipes, taps and footer
 * buttons all go through it, so that row and progress follow one index. useStoriesExit turns the
 * entry point into the ways out of the screen.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { Icon, SIZES, TYPE } from '@/kit/Icon';
import type { ScreenProps } from '@/kit/navigation/types';
import { SlideRow } from '@/kit/SnapCarousel';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { StoryFooter } from './components/StoryFooter';
import { StoryPage } from './components/StoryPage';
import { StoryProgress } from './components/StoryProgress';
import { shareStory } from './data/shareStory';
import { captionPartsOf, hasCaption } from './data/storyTexts';
import { useStories } from './hooks/useStories';
import { useStoriesExit } from './hooks/useStoriesExit';

const CLOSE_AREA = { top: 30, bottom: 30, left: 40, right: 40 };

/**
 * A story with another theme or none, and the empty screen, get the filled cross.
 */
const CloseIcon = ({ theme }: { theme?: string }) =>
  theme === 'dark' ? (
    <Image source={assetIndex.whiteCloseCircle} style={styles.closeCircle} />
  ) : (
    <Icon type={TYPE.CROSS_FILLED} size={SIZES.S} color={themeColor.white} />
  );

const NoStories = () => (
  <View style={styles.empty}>
    <Text type="H5" fontWeight="SemiBold" center accessibilityRole="header">
      No stories right now
    </Text>
    <Text center color={themeColor.silver}>
      Find more deductions, and come back soon.
    </Text>
  </View>
);

/** The stories about a person's deductions, one page at a time, each to be shared. */
export const StoriesList = ({ navigation, route }: ScreenProps<'SharableStories.StoriesList'>) => {
  const { goBack, close, finish } = useStoriesExit(route.params?.entryPoint);
  useBackHandler(goBack);
  // Moving past the last story calls finish, so the stories end by leaving the screen.
  const { stories, story, index, page, share, settleOn, previous, next } = useStories({
    before: goBack,
    after: finish,
  });
  // A window of 390 by 844 gives the smaller of 370.5 and 474.75, floored to 370. The pages are
  // centred and start at 10, so taps left of 195 - 370 / 6, about 133, lead back.
  const window = useWindowDimensions();
  // Between whole points the story beside would shine through.
  const width = Math.floor(Math.min(window.width * 0.95, (window.height * 9) / 16));
  /** The left third of the pages leads back. */
  const tap = (pageX: number) => (pageX < window.width / 2 - width / 6 ? previous() : next());

  const openCamera = () => {
    if (!story) return;
    // The camera screen counts stories from 1, so the second story, index 1, goes over as 2.
    navigation.navigate('SharableStories.StoryCameraView', {
      ...captionPartsOf(story),
      onPressShareHandler: shareStory,
      index: index + 1,
    });
  };

  // The ref sits only on the page at the current index, so sharing reaches the story on show and
  // no neighbour. Of five stories at index 2, places 1 to 3 are drawn. Keys are places and not
  // html, as two stories may hold the same html. Close stands outside the choice, so the empty
  // screen can be left too.
  return (
    <SafeAreaView style={styles.screen}>
      <View style={[styles.pages, { width }]}>
        {story ? (
          <>
            <SlideRow
              items={stories.map(({ html = '' }, place) => ({ html, place }))}
              keyOf={({ place }) => place}
              // Each page is a browser of its own, so only the neighbours wait beside the one on show.
              renderItem={({ html, place }) =>
                Math.abs(place - index) <= 1 ? (
                  <StoryPage
                    ref={place === index ? page : undefined}
                    html={html}
                    title={`Story ${place + 1}`}
                    onTap={tap}
                  />
                ) : null
              }
              slideWidth={width}
              index={index}
              onSettle={settleOn}
              isFullHeight
            />
            <StoryProgress count={stories.length} index={index} />
          </>
        ) : (
          <NoStories />
        )}
        <Touchable
          accessibilityLabel="Close"
          hitSlop={CLOSE_AREA}
          onPress={close}
          style={styles.close}
        >
          <CloseIcon theme={story?.theme} />
        </Touchable>
      </View>
      <StoryFooter
        hasCamera={hasCaption(story)}
        onCamera={openCamera}
        onShare={share}
        onPrevious={previous}
        onNext={next}
      />
    </SafeAreaView>
  );
};

/**
 * overflow cuts off the neighbouring pages and rounds the corners of the one on show.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColor.black },
  pages: { flex: 1, alignSelf: 'center', marginTop: 8, borderRadius: 16, overflow: 'hidden' },
  close: { position: 'absolute', top: 24, right: 12 },
  closeCircle: { width: 24, height: 24 },
  empty: { flex: 1, justifyContent: 'center', gap: 8 },
});
