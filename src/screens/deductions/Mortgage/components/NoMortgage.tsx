/*
 * Fills a screen with the news that no mortgage was found and offers two ways on: linking another
 * bank account through the `PlaidLink` screen, or leaving by `onSkip`, which the caller decides
 * on.
 */
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { AppNavigation } from '@/kit/navigation/types';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { MortgageNotice } from './MortgageNotice';

type Props = {
  navigation: Pick<AppNavigation, 'navigate'>;
  /**
   * Handed on unchanged to `PlaidLink`, so the flow the user came from is not lost there; it may
   * be undefined.
   */
  APP_FLOW?: string;
  onSkip: () => void;
};

export const NoMortgage = ({ navigation, APP_FLOW, onSkip }: Props) => (
  <VelmorScreen
    screen="NoMortgage"
    withoutLogo
    buttonCase={BUTTON_GROUP.PRIMARY_SECONDARY}
    primaryButtonTitle="Connect related account"
    primaryButtonOnPress={() =>
      navigation.navigate('PlaidLink', { invokeKey: 'MyMortgage', from_mortgage: true, APP_FLOW })
    }
    secondaryButtonTitle="Skip for now"
    secondaryButtonOnPress={onSkip}
  >
    <MortgageNotice
      Drawing={assetIndex.NMortgage}
      title="No mortgage details found"
      text="Please connect the correct bank having the mortgage account(s)."
    />
  </VelmorScreen>
);
