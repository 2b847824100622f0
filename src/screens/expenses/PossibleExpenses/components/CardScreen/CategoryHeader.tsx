/*
 * Draws the band above the cards: the name of the category, the number of merchants left and the
 * two switches between cards and list. It keeps its own copy of the name on show, apart from the
 * one in the pile, so that the old name can fade out before the new one takes its place. Presses
 * go back to the screen through the actions of the context.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { BUCKET, CARD_SCREENS } from '@/constants/classification';
import { Touchable } from '@/kit/Buttons';
import { useIsLow, useIsSideways } from '@/kit/hooks';
import { Icon, type IconType } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { useRoomForSnackbar } from '@/shared/ListViewHeaderSnackbar';
import { useCardScreenContext } from './context';

const NAME_LENGTH = 20;

/**
 * A name of 20 characters stays whole. One of 21 is cut to its first 17 plus three dots, which
 * makes 20 again. A missing or empty name becomes "Others".
 */
const shortName = (name?: string) => {
  if (!name) return 'Others';
  return name.length > NAME_LENGTH ? `${name.slice(0, NAME_LENGTH - 3)}...` : name;
};

/**
 * Counts groups, not expenses: a single merchant with five expenses still reads "Last merchant".
 */
const remainingText = (groups: number) =>
  groups === 1 ? 'Last merchant' : `${groups} merchants remaining`;

type SwitchProps = { icon: IconType; label: string; isSelected: boolean; onPress: () => void };

const ViewSwitch = ({ icon, label, isSelected, onPress }: SwitchProps) => (
  <Touchable
    accessibilityRole="tab"
    accessibilityLabel={label}
    aria-selected={isSelected}
    onPress={onPress}
    hitSlop={6}
    style={[headerStyles.switch, isSelected && headerStyles.selectedSwitch]}
  >
    <Icon type={icon} size="XS" color={isSelected ? themeColor.velmorGreen : themeColor.silver} />
  </Touchable>
);

/** Names the category under review; a new name fades in, but not under an open chooser. */
export const CategoryHeader = ({ isBottomSheetOpen }: { isBottomSheetOpen: boolean }) => {
  const { pile, mode, actions } = useCardScreenContext();
  const { learningCardCategory, possibleToShowLcCategory, bucket } = pile;
  const [shownCategory, setShownCategory] = useState(learningCardCategory);
  const opacity = useSharedValue(1);
  const offset = useSharedValue(0);

  // The swap happens 300 ms after the fade starts, and the pile may have moved on by then. Reading
  // the ref at that moment shows the newest name instead of the one captured when the effect ran.
  const wanted = useRef(learningCardCategory);
  wanted.current = learningCardCategory;
  useEffect(() => {
    // With the chooser open, the old name stays. Closing it changes a dependency, so the effect
    // runs again and catches up. After the swap both names are equal and the effect stops here.
    if (learningCardCategory === shownCategory || isBottomSheetOpen) return;
    const swap = () => setShownCategory(wanted.current);
    offset.value = withTiming(-10, { duration: 300 });
    // The callback runs on the UI thread, where React state cannot be set, so the swap is sent to
    // the JS thread. The name leaves upwards to -10, jumps to 10 while invisible and rises to 0 as
    // it fades in.
    opacity.value = withTiming(0, { duration: 300 }, () => {
      'worklet';
      scheduleOnRN(swap);
      offset.value = 10;
      opacity.value = withTiming(1, { duration: 200 });
      offset.value = withTiming(0, { duration: 300 });
    });
  }, [learningCardCategory, shownCategory, isBottomSheetOpen, opacity, offset]);
  const moving = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));

  const isLow = useIsLow();
  const room = useRoomForSnackbar();
  const isSideways = useIsSideways();
  const isList = mode.screen === CARD_SCREENS.MultipleMerchantListView;
  // Compares the name on show, not the one in the pile, so the count and the switches change
  // together with the name and not while the old one is still fading out. Outside the normal
  // bucket they appear whatever the name is.
  const isOfCategory =
    (shownCategory ?? '') === possibleToShowLcCategory ||
    possibleToShowLcCategory === 'Other' ||
    bucket !== BUCKET.NORMAL;
  // Built once because it is used in two ways: inside a button that opens the tax tips when there
  // is a category, and bare when there is none.
  const title = (
    <Text fontWeight="SemiBold" numberOfLines={1} style={headerStyles.title}>
      {shortName(shownCategory)}
    </Text>
  );
  // The room is added to the height and to the top padding alike, so the content keeps its size.
  // With a room of 40 the band is 100 high, and 100 - 40 leaves the usual 60.
  return (
    <View style={[headerStyles.band, { height: (isLow ? 52 : 60) + room, paddingTop: room }]}>
      <Animated.View
        style={[
          headerStyles.names,
          isLow && headerStyles.close,
          isSideways && headerStyles.inLine,
          moving,
        ]}
      >
        {shownCategory ? (
          <Touchable
            accessibilityLabel={`${shownCategory}, tax tips`}
            onPress={actions.onTaxTipPress}
            style={headerStyles.titleRow}
          >
            <View style={headerStyles.dashes}>{title}</View>
            <Icon type="BULB" size="XS" color={themeColor.white} />
          </Touchable>
        ) : (
          title
        )}
        {isOfCategory ? (
          <Text type="S" color={themeColor.silver}>
            {remainingText(pile.groupedPossibleExpenses.length)}
          </Text>
        ) : null}
      </Animated.View>
      {isOfCategory ? (
        <View role="tablist" style={headerStyles.switches}>
          <ViewSwitch
            icon="CARD"
            label="Cards"
            isSelected={!isList}
            onPress={actions.openGroupCardList}
          />
          <ViewSwitch
            icon="LIST"
            label="List"
            isSelected={isList}
            onPress={actions.openMultipleMerchantView}
          />
        </View>
      ) : null}
    </View>
  );
};

const headerStyles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: '5%',
  },
  close: { gap: 0 },
  inLine: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  names: { flexShrink: 1, gap: 6, alignItems: 'flex-start' },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dashes: { borderBottomWidth: 2, borderStyle: 'dashed', borderColor: themeColor.white },
  title: { fontSize: themefonts.font20, lineHeight: 28 },
  switches: { flexDirection: 'row', borderRadius: 8, overflow: 'hidden' },
  switch: { padding: 8, backgroundColor: '#252727' },
  selectedSwitch: { backgroundColor: themeColor.greenBackground },
});
