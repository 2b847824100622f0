/*
 * Decides what follows when the tracker's figures fail to load. If the response mentions the
 * filing status, the question slides in and a saved answer triggers `reLoad`; other failures give
 * an error with a way back.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { ScreenCover } from '@/kit/Layers';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import type { ApiError } from '@/services/api/http';
import { TaxProfileGate } from '@/shared/TaxProfile';
import { isCurrentFillingStatusValid } from '../data/filingStatus';
import { FilingStatusQuestion } from './FilingStatusQuestion';

type Props = { error: unknown; onBack: () => void; reLoad: () => unknown };

/**
 * The body may be an object, a page of HTML or absent, so it is searched as text. The empty string
 * is needed because `JSON.stringify(undefined)` gives undefined, which has no `includes`.
 */
const lacksFilingStatus = (error: unknown) =>
  JSON.stringify((error as ApiError).response?.data ?? '').includes('filing status');

const LoadError = ({ onBack }: Pick<Props, 'onBack'>) => (
  <CompStatusOverlay2
    isVisible
    overlayType={OVERLAY_TYPE.ERROR}
    screen="ErrorBoundary"
    buttonTitle="Go Back"
    onButtonPress={onBack}
    onBack={onBack}
  />
);

/** Asks once: an answer that is there already was not what the backend missed. */
const QuestionOrError = ({ onBack, reLoad }: Omit<Props, 'error'>) => {
  // Checked at mount only. Saving an answer must not flip this to the error while `reLoad` is
  // still running.
  const [isAnswered] = useState(isCurrentFillingStatusValid);
  return isAnswered ? (
    <LoadError onBack={onBack} />
  ) : (
    <FilingStatusQuestion onBack={onBack} onContinue={reLoad} />
  );
};

/** Stands for the tracker when its figures could not be loaded. */
export const FTErrorScreen = ({ error, onBack, reLoad }: Props) => {
  // Tested before the gate, so unrelated failures do not wait for the tax profile.
  if (!lacksFilingStatus(error)) return <LoadError onBack={onBack} />;
  return (
    <ScreenCover>
      <Animated.View entering={SlideInDown} style={styles.page}>
        <TaxProfileGate navigation={{ goBack: onBack }} middleTitle="Pending information">
          <QuestionOrError onBack={onBack} reLoad={reLoad} />
        </TaxProfileGate>
      </Animated.View>
    </ScreenCover>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
