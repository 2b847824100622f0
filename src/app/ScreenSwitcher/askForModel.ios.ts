/*
 * Cancel stands after the names: with five of them its index is 5, which chooses nothing.
 */
import { ActionSheetIOS } from 'react-native';

export const askForModel = (
  title: string,
  names: readonly string[],
  choose: (name: string) => void,
) =>
  ActionSheetIOS.showActionSheetWithOptions(
    { title, options: [...names, 'Cancel'], cancelButtonIndex: names.length },
    (index) => {
      if (index < names.length) choose(names[index]);
    },
  );
