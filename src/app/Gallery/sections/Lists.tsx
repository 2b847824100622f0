/*
 * Shows lists, dividers, radio buttons, tags and tooltips side by side, as one section of a
 * gallery. The section itself remembers only the chosen radio answer. Each Hint keeps its own open
 * state, so opening one tooltip leaves the others as they are.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { PrimaryButton } from '@/kit/Buttons';
import { Divider } from '@/kit/Divider';
import { LI, UL } from '@/kit/List';
import { RenderRadioButton } from '@/kit/RadioCard';
import { Tag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { ToolTip, type ToolTipProps } from '@/kit/ToolTip';
import { themeColor } from '@/kit/theme';

export const title = 'Lists, tags and tooltips';

/**
 * The texts also serve as React keys in both lists, so no two may be equal.
 */
const STEPS = [
  'We send you an e-mail',
  'Reply to it with your bank statements; a photo of each page will do as well',
  'We tell you when your expenses are ready',
];

/**
 * Wraps a button in a tooltip that the button opens. The type leaves out children and isVisible
 * because Hint supplies them, and name is taken out of the rest so that it becomes the button's
 * title and is not passed to ToolTip. The spread comes first, so the onClose set here wins over
 * one from the caller. The View has collapsable={false} because Android may otherwise drop a plain
 * wrapper from the native tree, leaving nothing there to measure.
 */
const Hint = ({
  name,
  ...hint
}: { name: string } & Omit<ToolTipProps, 'children' | 'isVisible'>) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ToolTip {...hint} isVisible={isOpen} onClose={() => setIsOpen(false)}>
      <View collapsable={false}>
        <PrimaryButton size="S" title={name} onPress={() => setIsOpen(true)} />
      </View>
    </ToolTip>
  );
};

export default function ListsSection() {
  // One string for both radio buttons makes them exclude each other: with 'yes' stored, answer ===
  // value is true for the first only, and pressing the second swaps them.
  const [answer, setAnswer] = useState('yes');
  return (
    <View style={{ gap: 24 }}>
      <View>
        <UL>
          {STEPS.map((step) => (
            <LI key={step}>
              <Text type="BASE">{step}</Text>
            </LI>
          ))}
        </UL>
        <UL iconSize="S" iconType="TICK_FILLED" iconColor={themeColor.successGreen}>
          {STEPS.map((step) => (
            <LI key={step}>
              <Text type="BASE">{step}</Text>
            </LI>
          ))}
        </UL>
      </View>
      {(['XS', 'S', 'M'] as const).map((size) => (
        <Divider key={size} size={size} style={{ marginLeft: -16 }} />
      ))}
      <View>
        {['yes', 'no'].map((value) => (
          <RenderRadioButton
            key={value}
            value={value}
            title={value === 'yes' ? 'Yes, I do' : 'No, not this year'}
            isChecked={answer === value}
            onPress={() => setAnswer(value)}
          />
        ))}
      </View>
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Tag
          text="Recommended"
          colors={['#6AF6C6', '#B3E08A']}
          fontColor={themeColor.black}
          semiCircleColor={themeColor.black70}
        />
        <Tag
          text="New"
          colors={[themeColor.velmorGreen, themeColor.velmorYellow]}
          fontColor={themeColor.black}
          semiCircleColor={themeColor.black70}
        />
      </View>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Hint name="Left" description="Stays on the screen" variant="SECONDARY" />
        <Hint
          name="Middle"
          title="Swipe right"
          description="if you bought it for your business"
          tag="New"
          leftAnimation={animationIndex.aiStarAnimation}
        />
        <Hint
          name="Right"
          title="Is this income?"
          description="Transfers between your own accounts are none"
          variant="INCOME"
        />
      </View>
    </View>
  );
}
