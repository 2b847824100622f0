import { useRef } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { leadTo } from '@/kit/TextInputBox';
import { IS_AUTO_FOCUS_ENABLED } from '@/taxProfile/editorTexts';

/** Leads from one text box to the next, in the order in which they stand on the screen. */
export const useInputChain = () => {
  const inputs = useRef(new Map<string, TextInput>()).current;
  const awaited = useRef<string>(undefined);

  /** As a new reference at each drawing it is called for all boxes again, top to bottom. */
  const registerInputRef = (id: string, input: TextInput | null) => {
    inputs.delete(id);
    if (!input) return;
    inputs.set(id, input);
    if (awaited.current === id) focusTextInput(id);
  };

  /** A box that is still folded away gets the focus as soon as it is there. */
  const focusTextInput = (id: string) => {
    const input = inputs.get(id);
    awaited.current = input ? undefined : id;
    leadTo(input);
  };

  const focusNextTextInput = (id: string, isEnabled = IS_AUTO_FOCUS_ENABLED) => {
    const ids = [...inputs.keys()];
    const next = ids.includes(id) ? inputs.get(ids[ids.indexOf(id) + 1]) : undefined;
    if (isEnabled && next) next.focus();
    else Keyboard.dismiss();
  };

  return { registerInputRef, focusTextInput, focusNextTextInput };
};
