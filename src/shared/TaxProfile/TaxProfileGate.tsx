import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/kit/navigation/types';
import { ErrorView, LoadingView } from '@/kit/StatusOverlay';
import { GENERIC_ERROR } from '@/kit/StatusOverlay/genericError';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { usePausedRecording } from './usePausedRecording';
import { useTaxProfileLoad } from './useTaxProfileLoad';

type Props = {
  navigation: Pick<AppNavigation, 'goBack'>;
  middleTitle?: string;
  children: ReactNode;
};

/**
 * Stands before every screen that shows or edits the tax profile. Before the answers have loaded the
 * store holds blanks, and whoever saves them loses the answers.
 */
export const TaxProfileGate = ({ navigation, middleTitle, children }: Props) => {
  const { isReady, hasFailed, retry } = useTaxProfileLoad();
  const [isOpen, setIsOpen] = useState(isReady);
  usePausedRecording();
  // A later load, or a change of the year, happens behind the screen.
  if (isReady && !isOpen) setIsOpen(true);
  if (isOpen) return children;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle={middleTitle}
      onBackPress={() => navigation.goBack()}
    >
      {hasFailed ? (
        <View style={gateStyles.error}>
          <ErrorView {...GENERIC_ERROR} buttonTitle="Retry" onButtonPress={retry} />
        </View>
      ) : (
        <LoadingView />
      )}
    </VelmorScreen>
  );
};

const gateStyles = StyleSheet.create({ error: { flex: 1, justifyContent: 'center' } });
