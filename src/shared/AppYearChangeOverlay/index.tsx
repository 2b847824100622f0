import { forwardRef, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { OverlayWithCard } from '@/kit/Overlay';
import { dispatch } from '@/store/storeRef';
import { returnToPrevYear } from '@/taxProfile/returnToPrevYear';
import { FiledYearQuestion } from './FiledYearQuestion';

export type AppYearChangeHandle = {
  /** The delay, in milliseconds, lets another sheet go first. */
  openAppYearChangeOverlay: (delay?: number) => void;
};

type Props = {
  /** Last year is selected now. */
  postAppYearChange?: () => void;
  onPressGoBack?: () => void;
};

const SHEET_LEAVES_MS = 500;

/** Leads back to last year for those whose return of that year counts as filed by mistake. */
export const AppYearChangeOverlay = forwardRef<AppYearChangeHandle, Props>(
  function AppYearChangeOverlay({ postAppYearChange, onPressGoBack }, ref) {
    const [isOpen, setIsOpen] = useState(false);
    /** Whether the question is still open: who goes back calls the switch off. */
    const isWanted = useRef(false);
    const close = () => {
      isWanted.current = false;
      setIsOpen(false);
    };

    useEffect(
      () => () => {
        isWanted.current = false;
      },
      [],
    );
    useImperativeHandle(ref, () => ({
      openAppYearChangeOverlay: (delay = 0) => {
        setTimeout(() => setIsOpen(true), delay);
      },
    }));

    const onSwitchYearPress = async () => {
      isWanted.current = true;
      const hasSwitched = await dispatch(returnToPrevYear(() => isWanted.current));
      if (hasSwitched) postAppYearChange?.();
      if (isWanted.current) close();
    };

    const goBack = () => {
      close();
      if (onPressGoBack) setTimeout(onPressGoBack, SHEET_LEAVES_MS);
    };

    return (
      <OverlayWithCard isOpen={isOpen} onClose={close} customCardStyle={overlayStyles.card}>
        <FiledYearQuestion onSwitch={onSwitchYearPress} onGoBack={goBack} />
      </OverlayWithCard>
    );
  },
);

const overlayStyles = StyleSheet.create({
  card: { height: 'auto', paddingTop: 32, paddingBottom: 32 },
});
