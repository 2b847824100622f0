/*
 * Shows a fixed notice inside a frame whose back action returns to the previous screen. It reads
 * no parameters or stored data; screens.ts takes the named export.
 */
import { useNavigation } from '@react-navigation/native';
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { Text } from '@/common/Text';

export const ComingSoon = () => {
  const navigation = useNavigation();
  return (
    <ComingSoonFrame onBack={() => navigation.goBack()}>
      <Text center>We are glad that you came here to check out this feature.</Text>
      <Text center>Our app is currently in private alpha and this feature is not yet ready.</Text>
      <Text center>We will notify you once this feature is ready!</Text>
    </ComingSoonFrame>
  );
};

export default ComingSoon;
