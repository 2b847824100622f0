/*
 * Shows a single line of text in a shared frame, whose back action returns to the previous screen.
 */
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';

export const QtcManualEntry = () => {
  const navigation = useAppNavigation();
  return (
    <ComingSoonFrame onBack={() => navigation.goBack()}>
      <Text center>This step of your quarterly taxes will stand here.</Text>
    </ComingSoonFrame>
  );
};
