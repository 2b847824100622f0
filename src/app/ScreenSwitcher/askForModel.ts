/*
 * Each name becomes a button that reports itself; Cancel and dismissal leave the choice alone.
 */
import { Alert } from 'react-native';

export const askForModel = (
  title: string,
  names: readonly string[],
  choose: (name: string) => void,
) =>
  Alert.alert(
    title,
    '',
    [
      { text: 'Cancel', style: 'cancel' },
      ...names.map((name) => ({ text: name, onPress: () => choose(name) })),
    ],
    { cancelable: true },
  );
