/*
 * Shows a small badge with the likely status of an expense, and a button that opens the
 * explanation. The recommendation comes in as a prop, while the store tells whether suggestions
 * for this merchant are switched off. The sighting is logged whether or not a badge appears, as
 * the effect stands before the early return.
 */
import { useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { CLASSIFICATION_STATUS } from '@/constants/classification';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { logInfoEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { AISuggestionBottomSheet, wordsOf } from './AISuggestionBottomSheet';

export { AISuggestionBottomSheet } from './AISuggestionBottomSheet';

export type AISuggestionProps = {
  /** The recommended status; only a deduction and a non-deduction show a badge. */
  type?: string | null;
  /**
   * Also the key under which the store holds the merchants without suggestions, so it must be
   * spelled the same as there.
   */
  merchantName: string;
  /** As wide as its content and pointing at the card's button that matches. */
  shrink?: boolean;
  animate?: boolean;
  style?: StyleProp<ViewStyle>;
};

const { DEDUCTION, NON_DEDUCTION } = CLASSIFICATION_STATUS;

export const AISuggestion = (props: AISuggestionProps) => {
  const { type, merchantName, shrink = false, animate = true, style } = props;
  const [isExplained, setIsExplained] = useState(false);
  // The key alone decides, whatever value is stored under it. Asking for an own key keeps a
  // merchant called 'constructor' from matching what objects inherit.
  const blacklisted = useSelector(({ persistedUserData }) =>
    Object.hasOwn(persistedUserData.merchantWithBlacklistedAISuggestions, merchantName),
  );

  // Runs once on mounting and again when one of the three values changes, so a badge that vanishes
  // through the store is logged a second time, now with blacklisted true.
  useEffect(() => {
    logInfoEvent({
      short_desc: 'AISuggestionSeen',
      extraParams: { type, merchantName, blacklisted },
      platformsInfo: { webengage: false },
    });
  }, [type, merchantName, blacklisted]);

  // Keeps the same object between renders until the type or the merchant changes.
  const logEvent = useMemo(
    () => ({ shortDesc: 'AiSuggestedInfoIconPressed', extraParams: { type, merchantName } }),
    [type, merchantName],
  );

  // Must stay below the hooks: React needs the same hooks in the same order on each render, and
  // blacklisted can change while this is mounted.
  if (blacklisted || (type !== DEDUCTION && type !== NON_DEDUCTION)) return null;

  const isDeduction = type === DEDUCTION;
  // A deduction sits at the end of the row and a non-deduction at the start; the pointer below
  // follows the same choice. Both apply only with `shrink`.
  const side = isDeduction ? styles.atEnd : styles.atStart;
  return (
    <View style={[styles.badge, shrink && side, style]}>
      {shrink && <View style={[styles.pointer, isDeduction ? styles.right : styles.left]} />}
      {animate ? (
        <Animation source={animationIndex.aiStarAnimation} style={styles.star} />
      ) : (
        <Icon type="AI_STAR" size="XS" color={themeColor.velmorGreen} />
      )}
      <Text type="S">{`Most likely a ${wordsOf(type).suggested}`}</Text>
      <Touchable
        accessibilityLabel="About this suggestion"
        hitSlop={8}
        logEvent={logEvent}
        variant={CLICK_EVENT_TYPE.ICON}
        title="i"
        onPress={() => setIsExplained(true)}
      >
        <Icon type="INFORMATION" size="XS" color={themeColor.white} />
      </Touchable>
      <AISuggestionBottomSheet
        type={type}
        merchantName={merchantName}
        isVisible={isExplained}
        setIsVisible={setIsExplained}
      />
    </View>
  );
};

/** So that callers compare recommendations without another import. */
AISuggestion.TYPE = CLASSIFICATION_STATUS;

/**
 * Three borders around a box without content draw a triangle: 14 wide, 7 high, tip upwards. Moving
 * it up by the same 7 sets its base on the badge's upper edge, so one number must serve for all.
 */
const POINTER = 7;
const POINTER_INSET = 28;

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 16,
    padding: 8,
    borderRadius: 4,
    backgroundColor: themeColor.black70,
  },
  atEnd: { alignSelf: 'flex-end' },
  atStart: { alignSelf: 'flex-start' },
  star: { width: 20, height: 20 },
  pointer: {
    position: 'absolute',
    top: -POINTER,
    borderLeftWidth: POINTER,
    borderRightWidth: POINTER,
    borderBottomWidth: POINTER,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: themeColor.black70,
  },
  right: { right: POINTER_INSET },
  left: { left: POINTER_INSET },
});
