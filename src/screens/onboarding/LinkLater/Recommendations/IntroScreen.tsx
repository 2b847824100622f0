/*
 * Explains tax recommendations in a slide-up sheet with two pages, a row of dots and one button.
 * The `page` state drives the slide, the highlighted dot, the button label and the event name of a
 * press. It is set by the button and by a slide that settles. The cross closes the sheet from
 * either page, the button only from the last.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE, type ClickEventType } from '@/constants/events';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { usePictureHeight } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { SlideRow } from '@/kit/SnapCarousel';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor, themeObject } from '@/kit/theme';
import { logClickEvent, trackPopUpOpen } from '@/services/analytics/events';
import { SlideUpSheet } from '@/shared/Taxonomy/SlideUpSheet';

/**
 * In milliseconds, handed to the sheet as `slideMs`.
 */
const RECC_BOTTOMSHEET_ANIMATION = 500;
/**
 * Used for the slides and for the box around them alike, so that one page fills the box exactly.
 */
const PAGE_WIDTH = 300;

/**
 * `event` names the presses made on a page and is also its React key, so it must be unique. The
 * button on the last entry closes the sheet, so the label 'Done' belongs to whichever page comes
 * last.
 */
const PAGES = [
  {
    event: 'llv2_first_card',
    text: 'A.I. and CPAs recommend ways to save you more on taxes.',
    button: 'Next',
  },
  {
    event: 'llv2_second_card',
    text: 'A.I. and CPAs notify you of possible errors in your classification.',
    button: 'Done',
  },
];

const Page = ({ text }: { text: string }) => {
  const height = usePictureHeight(120, 360);
  return (
    <View style={styles.page}>
      <assetIndex.RecommendationIconAqua width={120} height={height} />
      <Text center>{text}</Text>
    </View>
  );
};

type Props = { closePopUp: () => void; onBack: () => void };

/** Explains to a newcomer what the cards below are. */
export const IntroScreen = ({ closePopUp, onBack }: Props) => {
  const [page, setPage] = useState(0);
  // An index outside `PAGES` would throw here, so anything that sets `page` has to stay within the
  // list.
  const { event, button } = PAGES[page];
  // Logged once per mount, however often the page changes.
  useEffect(() => trackPopUpOpen({ short_desc: 'llv2_intro_tax_popup' }), []);

  // Uses the event of the page in view: a cross pressed on the second page is logged as
  // 'llv2_second_card'.
  const logPress = (text: string, type: ClickEventType) =>
    logClickEvent({ short_desc: event, text, type, screen: 'link_later_intro_tax_rec_popup' });
  const pressCross = () => {
    logPress('cross icon', CLICK_EVENT_TYPE.IMAGE);
    closePopUp();
  };
  // Logs 'Submit' on both pages, whatever the label says. With two pages, the first press finds 0
  // === 1 false and moves to page 1; the next finds 1 === 1 true and closes.
  const pressButton = () => {
    logPress('Submit', CLICK_EVENT_TYPE.PRIMARY);
    if (page === PAGES.length - 1) closePopUp();
    else setPage(page + 1);
  };

  // `onBack` goes to the sheet apart from `closePopUp`, so going back can lead elsewhere than the
  // cross does. The headline is one accessible element, which lets a screen reader speak its two
  // texts together.
  return (
    <SlideUpSheet slideMs={RECC_BOTTOMSHEET_ANIMATION} onBack={onBack} style={styles.sheet}>
      <Touchable
        accessibilityLabel="Close"
        hitSlop={tappableArea.imgIcon}
        onPress={pressCross}
        style={styles.cross}
      >
        <Icon type="CROSS" color={themeColor.white} />
      </Touchable>
      <View accessible accessibilityRole="header" style={styles.headline}>
        <Text
          type="H5"
          fontFamily={themeObject.fontCaveat}
          fontWeight="SemiBold"
          center
          color={themeColor.velmorYellow}
        >
          What are
        </Text>
        <Text type="H6" fontWeight="SemiBold" center>
          Tax Recommendations?
        </Text>
      </View>
      <View style={styles.pages}>
        <SlideRow
          items={PAGES}
          keyOf={(item) => item.event}
          slideWidth={PAGE_WIDTH}
          index={page}
          onSettle={setPage}
          renderItem={(item) => <Page text={item.text} />}
        />
      </View>
      <View style={styles.dots}>
        {PAGES.map((item, index) => (
          <View key={item.event} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
      <PrimaryButton title={button} onPress={pressButton} />
    </SlideUpSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { padding: 16, paddingBottom: 32 },
  cross: { alignSelf: 'flex-end' },
  headline: { marginBottom: 24 },
  pages: { width: PAGE_WIDTH, alignSelf: 'center' },
  page: { alignItems: 'center', gap: 24 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginVertical: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColor.white },
  current: { backgroundColor: themeColor.velmorGreen },
});
