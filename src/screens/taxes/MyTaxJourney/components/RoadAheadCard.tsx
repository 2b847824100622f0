/*
 * Draws one stage of the road: its picture on the path, and below it a card with title, text and
 * list, beside a double chevron. The index alone decides the side, so neighbouring stages
 * alternate, and the item's own colours run through title, list icons, chevrons and path. An item
 * with a bottom sheet also gets an information button, which keeps its open state to itself.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { LI, UL } from '@/kit/List';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import type { RoadAheadItem } from '../data/roadAhead';
import { DashedLine } from './DashedLine';

/**
 * The lower icon is positioned absolutely, 10 below the top, so that the two overlap. It adds
 * nothing to the height, which is why the box has a fixed size.
 */
const DoubleChevron = ({ color }: { color: string }) => (
  <View style={cardStyles.chevrons}>
    <Icon type="CHEVRON_DOWN" color={color} />
    <View style={cardStyles.lowerChevron}>
      <Icon type="CHEVRON_DOWN" color={color} />
    </View>
  </View>
);

/**
 * The sheet closes through its own onChange as well as through the button, and both end in the
 * same state. The title in the label tells the buttons of several cards apart for screen readers.
 */
const Information = ({ title, description }: NonNullable<RoadAheadItem['bottomSheet']>) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable
        accessibilityLabel={`About: ${title}`}
        hitSlop={tappableArea.imgIcon}
        logEvent={{ shortDesc: 'RoadAheadCardInfo' }}
        onPress={() => setIsOpen(true)}
      >
        <Icon type="INFORMATION" size="XS" color={themeColor.silver} />
      </Touchable>
      <DynamicBottomSheet isVisible={isOpen} onChange={setIsOpen} title={title}>
        <Text color={themeColor.silver} style={cardStyles.explanation}>
          {description}
        </Text>
        <PrimaryButton title="Got it" onPress={() => setIsOpen(false)} />
      </DynamicBottomSheet>
    </>
  );
};

/**
 * Optional parts leave no gap: without a bottomSheet or with an empty secondaryTitle nothing is
 * drawn for them. The list uses titles as keys, so they must differ within one item.
 */
const Card = ({ item }: { item: RoadAheadItem }) => (
  <View style={cardStyles.card}>
    <View style={cardStyles.title}>
      <Text
        type="L"
        fontWeight="ExtraBold"
        color={item.color}
        accessibilityRole="header"
        level={2}
        style={cardStyles.titleText}
      >
        {item.title}
      </Text>
      {item.bottomSheet ? <Information {...item.bottomSheet} /> : null}
    </View>
    {item.secondaryTitle ? (
      <Text type="S" color={item.color}>
        {item.secondaryTitle}
      </Text>
    ) : null}
    <Text type="S" color={themeColor.offWhite} style={cardStyles.description}>
      {item.description}
    </Text>
    <UL iconColor={item.color} shouldShowPath={false}>
      {item.list.map(({ title }) => (
        <LI key={title}>
          <Text type="S" color={themeColor.offWhite}>
            {title}
          </Text>
        </LI>
      ))}
    </UL>
  </View>
);

/** The path winds from side to side. */
export const RoadAheadCard = ({ item, index }: { item: RoadAheadItem; index: number }) => {
  // Stages 0 and 2 have their path on the right, stage 1 on the left. The chevrons follow: the row
  // is reversed on the left, which puts them on the side of the path.
  const side = index % 2 === 0 ? 'right' : 'left';
  // JSX takes a lower-case tag for a built-in element, so the component from the item gets a
  // capitalised name.
  const Picture = item.icon;
  // The path comes first because later siblings are painted over it; placed last, it would run
  // across the picture.
  return (
    <View style={cardStyles.stage}>
      <DashedLine side={side} gradientColors={item.gradientColors} />
      <View style={cardStyles.picture}>
        <Picture />
      </View>
      <View style={cardStyles.pointer} />
      <View style={[cardStyles.row, side === 'left' && cardStyles.mirrored]}>
        <Card item={item} />
        <DoubleChevron color={item.color} />
      </View>
    </View>
  );
};

/**
 * The pointer is a box without content whose borders form a triangle, 20 wide and 10 high. Its
 * colour has to match the card's background, so that it looks like the card's tip pointing up at
 * the picture.
 */
const cardStyles = StyleSheet.create({
  stage: { paddingBottom: 16 },
  // Covers the path, which goes on behind the picture.
  picture: { alignSelf: 'center', borderRadius: 40, backgroundColor: themeColor.defaultBGColor },
  pointer: {
    alignSelf: 'center',
    marginTop: 4,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: themeColor.black90,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  mirrored: { flexDirection: 'row-reverse' },
  card: {
    flex: 1,
    marginHorizontal: 24,
    padding: 16,
    paddingBottom: 0,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flexShrink: 1 },
  description: { marginTop: 4, marginBottom: 16 },
  chevrons: { width: 24, height: 34 },
  lowerChevron: { position: 'absolute', top: 10 },
  explanation: { marginTop: 8, marginBottom: 24 },
});
