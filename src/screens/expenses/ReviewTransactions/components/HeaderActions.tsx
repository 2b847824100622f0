/*
 * Chooses what stands at the right of the bar: Cancel during a search or a selection, otherwise
 * the search icon and, on the reviewed tab, a menu. It holds no state; each press writes to the
 * shared review, and the screen renders anew from that.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { TopMenu } from '@/kit/TopMenu';
import { tappableArea, themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import type { ReviewState } from '../hooks/useReviewTransactions';

/**
 * The tab is fixed, since the menu that begins a selection is offered on the reviewed tab alone.
 */
const logToggle = (text: string) =>
  logClickEvent({
    short_desc: 'ToggleSelectMode',
    text,
    type: CLICK_EVENT_TYPE.OPTION,
    extraParams: { tab: 'Reviewed' },
  });

/** Searches the lists, and begins or leaves the selection of reviewed expenses. */
export const HeaderActions = ({ review }: { review: ReviewState }) => {
  const { activeTabIndex, isSearchOpen, reviewedTabSelectMode } = review;
  const isReviewedTab = activeTabIndex === 1;
  // The list of the tab in view decides whether there is anything to search or select.
  const list = isReviewedTab ? review.reviewedAcceptedTransactions : review.pendingTransactions;

  const cancel = () => {
    // The search goes first: if a selection is active too, this press leaves it on and logs
    // nothing. The term is cleared as well, so the lists do not stay narrowed after the field is
    // gone.
    if (isSearchOpen) {
      review.setIsSearchOpen(false);
      review.setSearchTerm('');
      return;
    }
    logToggle('Cancel');
    review.setReviewedTabSelectMode(false);
  };
  const select = () => {
    logToggle('Select');
    review.setReviewedTabSelectMode(true);
  };

  // Tested before the empty list below, so that a search without matches can still be cancelled.
  if (isSearchOpen || reviewedTabSelectMode)
    return (
      <Touchable hitSlop={tappableArea.imgIcon} onPress={cancel} style={headerStyles.cancel}>
        <Text fontWeight="SemiBold" color={themeColor.velmorGreen}>
          Cancel
        </Text>
      </Touchable>
    );
  if (list.length === 0) return null;
  return (
    <View style={headerStyles.icons}>
      <Touchable
        accessibilityLabel="Search"
        onPress={() => review.setIsSearchOpen(true)}
        style={headerStyles.search}
      >
        <Image source={assetIndex.search} resizeMode="contain" style={headerStyles.icon} />
      </Touchable>
      {isReviewedTab ? (
        <TopMenu
          logEvent={{ shortDesc: 'HamburgerButton' }}
          options={[{ text: 'Select', leftIcon: assetIndex.menuSelectCheckbox, onClick: select }]}
        />
      ) : null}
    </View>
  );
};

const headerStyles = StyleSheet.create({
  cancel: { paddingHorizontal: 12 },
  icons: { flexDirection: 'row', alignItems: 'center' },
  search: { padding: 10 },
  icon: { width: 20, height: 20, tintColor: themeColor.white },
});
