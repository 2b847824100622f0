import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

/**
 * Whether a screen lies below this one. While this one slides away the stack has changed already;
 * the answer has not, so that no back button comes or goes in the last moment.
 */
export const useCanGoBack = () => {
  const navigation = useNavigation();
  const canGoBack = navigation.canGoBack();
  const [shown, setShown] = useState(canGoBack);
  if (shown !== canGoBack && navigation.isFocused()) setShown(canGoBack);
  return shown;
};
