/*
 * Draws a dark page with a violet glow at the top, a transparent navigation bar with a back
 * button, and the children below it. What going back means and how it is logged is up to the page
 * that uses it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ClickLogEvent } from '@/kit/Buttons';
import { CircularGradient } from '@/kit/CircularGradient';
import { NavBar } from '@/kit/NavBar';
import { themeColor } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';

const GLOW = [themeColor.incomeViolet, themeColor.black120] as const;

const TopGradient = () => (
  <View style={styles.glow}>
    <CircularGradient colors={GLOW} />
  </View>
);

type Props = { onBack: () => unknown; logEvent: ClickLogEvent; children: ReactNode };

/** The frame of the pages that introduce the income tracker. */
export const IncomeScreen = ({ onBack, logEvent, children }: Props) => (
  <View style={styles.page}>
    <TopGradient />
    <SafeArea style={styles.safeArea}>
      <NavBar
        withBack
        withoutLogo
        mainContainerStyles={styles.navBar}
        logEvent={logEvent}
        onBackPress={onBack}
      />
      {children}
    </SafeArea>
  </View>
);

/**
 * The glow starts 128 above the page and is 253 high, so its lower 125 show and the rest is cut
 * off by the page's hidden overflow. Without pointerEvents set to none it could take touches meant
 * for what lies there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: themeColor.black120 },
  glow: { position: 'absolute', top: -128, width: '100%', height: 253, pointerEvents: 'none' },
  safeArea: { flex: 1 },
  navBar: { backgroundColor: 'transparent' },
});
