import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { FILE_TAX_NAV_HEADER_TEXT } from '../data/vocabulary';

/** Stands for a step of the filing that is still to come. */
export const StepToCome = ({ promise }: { promise: string }) => {
  const navigation = useAppNavigation();
  return (
    <ComingSoonFrame title={FILE_TAX_NAV_HEADER_TEXT} onBack={() => navigation.goBack()}>
      <Text center color={themeColor.silver}>
        {promise}
      </Text>
    </ComingSoonFrame>
  );
};
