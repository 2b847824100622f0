import { TextInput } from 'react-native';

type Field = ReturnType<typeof TextInput.State.currentlyFocusedInput>;

/** react-native-web knows the same thing under the older name only. */
export const focusedField = (): Field => {
  const state = TextInput.State as {
    currentlyFocusedInput?: () => Field;
    currentlyFocusedField?: () => unknown;
  };
  return state.currentlyFocusedInput
    ? state.currentlyFocusedInput()
    : (state.currentlyFocusedField?.() as Field);
};
