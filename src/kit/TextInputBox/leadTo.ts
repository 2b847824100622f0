import type { TextInput } from 'react-native';

/** Shows a box that needs another look; the one in use may have been scrolled out of sight. */
export const leadTo = (input: TextInput | null | undefined) => {
  // Only a new focus leads back to it.
  if (input?.isFocused()) input.blur();
  input?.focus();
};
