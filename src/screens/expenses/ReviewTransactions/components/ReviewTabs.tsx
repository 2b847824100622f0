/*
 * Draws the tab bar and the two lists below it, all from one shared review object. A press only
 * changes activeTabIndex; the lists themselves stay mounted and are shown or hidden by style. The
 * second list is mounted at its first opening and then kept.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { scrollsToEdges } from '@/kit/VelmorScreen';
import type { ReviewState } from '../hooks/useReviewTransactions';
import { ReviewedTab } from './ReviewedTab';
import { ToReviewTab } from './ToReviewTab';

/** Both lists keep their place and their selection while the other one is shown. */
export const ReviewTabs = ({ review }: { review: ReviewState }) => {
  const { activeTabIndex, setActiveTabIndex } = review;
  const [hasOpenedReviewed, setHasOpenedReviewed] = useState(activeTabIndex === 1);
  // Setting state during render makes React render again at once, before the children, so the list
  // appears without an empty frame. The hasOpenedReviewed check is what stops this from repeating
  // forever.
  if (activeTabIndex === 1 && !hasOpenedReviewed) setHasOpenedReviewed(true);
  // The order here gives activeTabIndex its meaning: 0 is to review, 1 is reviewed. The counts
  // come from lists that a chosen search has already narrowed, so they shrink along with the rows.
  const tabs = [
    { title: 'To Review', count: review.pendingTransactions.length, Content: ToReviewTab },
    {
      title: 'Reviewed',
      count: review.reviewedAcceptedTransactions.length,
      Content: ReviewedTab,
    },
  ];
  return (
    <>
      <View role="tablist" style={tabStyles.bar}>
        {tabs.map(({ title, count }, index) => {
          const isActive = index === activeTabIndex;
          return (
            <Touchable
              key={title}
              accessibilityRole="tab"
              aria-selected={isActive}
              onPress={() => setActiveTabIndex(index)}
              style={[tabStyles.tab, isActive && tabStyles.active]}
            >
              <Text
                center
                fontWeight={isActive ? 'SemiBold' : 'Regular'}
                color={isActive ? themeColor.velmorGreen : themeColor.silver}
              >
                {`${title} (${count})`}
              </Text>
            </Touchable>
          );
        })}
      </View>
      {tabs.map(({ title, Content }, index) =>
        index === 0 || hasOpenedReviewed ? (
          <View key={title} style={index === activeTabIndex ? tabStyles.content : tabStyles.hidden}>
            <Content review={review} />
          </View>
        ) : null,
      )}
    </>
  );
};

/**
 * The hidden style takes a list out of the layout without unmounting it, which is why its local
 * state survives a change of tab.
 */
const tabStyles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: scrollsToEdges.marginHorizontal,
    backgroundColor: themeColor.black,
  },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  active: { borderBottomColor: themeColor.velmorGreen },
  content: { flex: 1 },
  hidden: { display: 'none' },
});
