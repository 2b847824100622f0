/*
 * Lets the user choose what an account is used for in a bottom sheet and saves the choice. The
 * sheet is mounted already open, and the picked code stays local until Save sends it to the
 * backend, after which the store is updated and a toast is shown. The parent follows a running
 * save through setLoading and the state of the sheet through onChange.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CARD_USAGE_TYPE, type CardUsageType } from '@/constants/categories';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { RenderRadioButton } from '@/kit/RadioCard';
import { useToast } from '@/kit/ToastBar';
import { editCardUsageType, getCardUsageInfo } from '@/services/actions/accounts';
import { changeCardUsageType } from '@/services/api/accounts';
import { dispatch } from '@/store/storeRef';
import { changeAccount } from '../data/changeAccount';
import { getUseTypeSavedToast, TOASTS } from '../data/toasts';

export const USE_QUESTION = 'This account is used for?';

type ContentProps = {
  type?: CardUsageType;
  id: number;
  setLoading: (isSaving: boolean) => void;
};

/** A sheet is drawn outside of the screen, where no toast can be asked for. */
type Toasts = ReturnType<typeof useToast>;

const Content = ({ type, id, setLoading, showToast }: ContentProps & Toasts) => {
  const { close } = useContext(BottomSheetContext);
  // Keeps the value of the first render, so a later change of the prop, such as the one the
  // dispatch in save may cause, does not move what Save is compared with.
  const [typeAtOpening] = useState(type);
  const [selected, setSelected] = useState(type);

  const save = async () => {
    if (!selected) return;
    setLoading(true);
    try {
      const request = changeCardUsageType(id, { card_usage_type: selected });
      // The store is touched only after this await, so a rejected change leaves the old type in
      // place and goes to the error toast.
      await changeAccount(request, id, (account) => account?.card_usage_type === selected);
      dispatch(editCardUsageType(id, selected));
      showToast(getUseTypeSavedToast(getCardUsageInfo(selected).card_title));
    } catch {
      showToast(TOASTS.useTypeFailed);
    }
    // Reached after success and failure alike, since the catch does not rethrow; the loader would
    // otherwise stay on.
    setLoading(false);
    close?.();
  };
  return (
    <>
      <View role="radiogroup" aria-label={USE_QUESTION}>
        {Object.values(CARD_USAGE_TYPE).map((code) => (
          <RenderRadioButton
            key={code}
            value={code}
            title={getCardUsageInfo(code).card_title}
            isChecked={code === selected}
            onPress={() => setSelected(code)}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <PrimaryButton title="Save" disabled={selected === typeAtOpening} onPress={save} />
        <TertiaryButton title="Cancel" onPress={() => close?.()} />
      </View>
    </>
  );
};

type Props = ContentProps & { onChange: (isOpen: boolean) => void };

export const EditCardUsageType = ({ onChange, ...content }: Props) => (
  <DynamicBottomSheet isVisible title={USE_QUESTION} onChange={onChange}>
    <Content {...content} {...useToast()} />
  </DynamicBottomSheet>
);

const styles = StyleSheet.create({ buttons: { gap: 8, marginTop: 8 } });
