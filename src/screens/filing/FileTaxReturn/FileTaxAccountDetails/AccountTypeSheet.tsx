/*
 * Offers the account types as radio buttons in a bottom sheet. A tap passes the choice on at once,
 * and a timer then closes the sheet, so the mark can be seen to move first. The chosen value is
 * held by the parent.
 */
import { useContext, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { ACCOUNT_TYPE } from '../data/payments';

/** So long the choice can be seen before the sheet leaves. */
const SHOWN_MS = 500;

type ChoiceProps = { chosen: string; onChoose: (type: string) => void };

/**
 * A component of its own because close comes from the sheet's context, which can be read only
 * beneath the sheet.
 */
const Types = ({ chosen, onChoose }: ChoiceProps) => {
  const { close } = useContext(BottomSheetContext);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // If the sheet goes away sooner, the pending close is dropped.
  useEffect(() => () => clearTimeout(timer.current), []);
  const choose = (type: string) => {
    onChoose(type);
    // A second tap within the 500 ms restarts the wait, so the newer choice is shown for the full
    // time.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => close?.(), SHOWN_MS);
  };
  return (
    <View role="radiogroup" aria-label="Account type">
      {Object.values(ACCOUNT_TYPE).map(({ text, value }) => (
        <CheckBoxWithTitle
          key={value}
          isRadio
          title={text}
          checked={value === chosen}
          onPress={() => choose(value)}
        />
      ))}
    </View>
  );
};

type Props = ChoiceProps & { isOpen: boolean; onClose: () => void };

export const AccountTypeSheet = ({ isOpen, onClose, ...choice }: Props) => (
  <DynamicBottomSheet
    isVisible={isOpen}
    title="Account type"
    portalName="accountType"
    onClose={onClose}
  >
    <Types {...choice} />
  </DynamicBottomSheet>
);
