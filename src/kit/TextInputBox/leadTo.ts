import type { TextInput } from 'react-native';

type InBrowser = { style?: { scrollMarginBottom: string } };

/** Shows a box that needs another look; the one in use may have been scrolled out of sight. */
export const leadTo = (input: TextInput | null | undefined) => {
  if (!input) return;
  // Only a new focus leads back to it.
  if (input.isFocused()) input.blur();
  // A browser scrolls no further than it has to, but what is wrong stands below the box.
  const { style } = input as InBrowser;
  if (style) style.scrollMarginBottom = '80px';
  input.focus();
};
