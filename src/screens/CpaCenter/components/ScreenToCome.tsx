import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

/** Stands for a screen of the CPA centre that is still to come. */
export const ScreenToCome = ({ promise }: { promise: string }) => {
  const navigation = useAppNavigation();
  return (
    <ComingSoonFrame title="CPA Center" onBack={() => navigation.goBack()}>
      <Text center color={themeColor.silver}>
        {promise}
      </Text>
    </ComingSoonFrame>
  );
};
