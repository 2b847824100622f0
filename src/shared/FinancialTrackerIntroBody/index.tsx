/*
 * Shows the introduction to the financial tracker and leads on to its first question. A single
 * flag, whether the person uses the income feature, decides on the heading, the line below it, the
 * default button label and whether the opening is logged. The animation plays through once and
 * then repeats a part of itself.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { PrimaryButton } from '@/kit/Buttons';
import { GradientText } from '@/kit/GradientText';
import { LI, UL } from '@/kit/List';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import { useEffectEvent } from '@/platform/effectEvent';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { getState } from '@/store/storeRef';
import { useIsUserUsingIncomeFeature } from '../hooks/financialTracker';

type Props = {
  /** A sheet, which may show this too, knows of no navigation by itself. */
  navigation: Pick<AppNavigation, 'navigate'>;
  /**
   * Replaces both default labels of the button, the one for an upgrade and the one for a newcomer.
   */
  primaryText?: string;
  /** Runs before the next screen opens. */
  onContinue?: () => void;
};

const GRADIENT = [themeColor.velmorGreen, themeColor.velmorYellow];
const LOG = { shortDesc: 'FT_intro_continue' };
/**
 * The line break is part of the text and splits the heading in two.
 */
const UPGRADE = 'Income Tracker got an \n upgrade';
const NEW = 'INTRODUCING';
/**
 * The texts double as React keys, so no two of them may be the same.
 */
const POINTS = [
  'Keep track of taxes you owe',
  'Set aside accurately for taxes',
  'Track your income, expenses and net saving trends',
];
/** What goes on after the animation has played once. */
const REST: [number, number] = [21, 60];

/** Presents the financial tracker: as new, or as an upgrade to those who review their deposits. */
export const FinancialTrackerIntroBody = ({ navigation, primaryText, onContinue }: Props) => {
  const isUpgrade = useIsUserUsingIncomeFeature();
  // False during the first run, which has no frame range and does not loop. The end of that run
  // sets it to true, and from then on the range in REST repeats.
  const [isLooping, setIsLooping] = useState(false);

  // Only people for whom this is no upgrade are reported. The id is read from the store at the
  // moment of logging, so the component does not render again when the profile changes.
  const logOpening = useEffectEvent(() => {
    if (isUpgrade) return;
    const User_id = getState().profile.id;
    webengageTrackEvent('Incomeapplicable', { User_id, Incomeapplicable: true });
  });
  // The empty list ties the event to mounting: if the flag changes while the screen is open,
  // nothing more is sent.
  useEffect(() => logOpening(), []);

  // The callback comes first, so whatever it does synchronously is done before the navigation
  // starts. It is not awaited.
  const goOn = () => {
    onContinue?.();
    navigation.navigate('FinancialTracker.FTMaritalStatus');
  };
  return (
    <View style={styles.body}>
      <View style={styles.content}>
        {isUpgrade ? (
          <>
            <GradientText type="H6" fontWeight="ExtraBold" center gradientColors={GRADIENT}>
              {UPGRADE}
            </GradientText>
            <Text type="XS" center style={styles.between}>
              EXPLORE THE NEW
            </Text>
          </>
        ) : (
          <GradientText type="XS" center gradientColors={GRADIENT}>
            {NEW}
          </GradientText>
        )}
        <Text accessibilityRole="header" type="H6" fontWeight="ExtraBold" center>
          Monthly Financial Tracker
        </Text>
        {isUpgrade ? null : (
          <Text type="BASE" center color={themeColor.silver}>
            A.I. keeps track of all your finances automatically.
          </Text>
        )}
        <Animation
          source={animationIndex.aiFinancialPlaner}
          loop={isLooping}
          frames={isLooping ? REST : undefined}
          onFinish={() => setIsLooping(true)}
          style={styles.animation}
        />
        <View style={styles.points}>
          <UL iconSize="S" iconColor="#5F43AB" shouldShowPath={false}>
            {POINTS.map((point) => (
              <LI key={point}>
                <Text type="BASE" color={themeColor.offWhite}>
                  {point}
                </Text>
              </LI>
            ))}
          </UL>
        </View>
      </View>
      <PrimaryButton
        title={primaryText ?? (isUpgrade ? "See what's new" : 'Get started')}
        logEvent={LOG}
        onPress={goOn}
      />
    </View>
  );
};

/**
 * body and content both grow, which pushes the button to the bottom. The animation takes up the
 * spare height: it starts from 160 and stops growing at 293.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1, gap: 4 },
  content: { flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  between: { marginVertical: 8 },
  animation: { width: '100%', flexGrow: 1, flexBasis: 160, maxHeight: 293 },
  points: { width: '100%' },
});
