/*
 * Lays out centred content that can scroll, with one primary button below it. The page keeps no
 * state and hands each press straight to the caller's onPress.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton } from '@/kit/Buttons';
import { NoticeFloor, useShieldedTurns } from '@/kit/Layers';
import { ScreenScroll } from '@/kit/VelmorScreen';

type Props = { buttonTitle: string; onPress: () => void; children: ReactNode };

/** Stands in the place of a list. */
export const PageWithButton = ({ buttonTitle, onPress, children }: Props) => {
  useShieldedTurns();
  return (
    <>
      <ScreenScroll contentContainerStyle={pageStyles.content}>{children}</ScreenScroll>
      <NoticeFloor>
        <PrimaryButton title={buttonTitle} onPress={onPress} containerStyle={pageStyles.button} />
      </NoticeFloor>
    </>
  );
};

/**
 * flexGrow lets short content fill the height, so that it sits in the middle, while longer content
 * can still grow and scroll.
 */
const pageStyles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20 },
  button: { marginTop: 16, marginBottom: BUTTON_TO_EDGE },
});
