/*
 * Shows a list row that opens a bottom sheet with the suggestion form. One flag holds whether the
 * sheet is open. The row sets it, while closing the sheet or a successful send clears it. A failed
 * send does not reach this component, so the sheet stays open for another try.
 */
import { useState } from 'react';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { ListCard } from '@/kit/FormKit/ListCard';
import { useToast } from '@/kit/ToastBar';
import { themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';
import { SuggestionForm } from './SuggestionForm';

type Props = { bottomSheet?: { description?: string } };

const ICON = { type: 'FEEDBACK', color: themeColor.silver } as const;
const LOG = { shortDesc: 'have_any_suggestions' };

/** A row with which people tell what they miss. */
export const HaveSuggestions = ({ bottomSheet }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const { showToast } = useToast();
  const close = () => setIsOpen(false);
  // Logs the opening of the sheet, apart from the event given to the row for the press.
  const open = () => {
    setIsOpen(true);
    logInfoEvent({ short_desc: 'have_any_suggest_drawer' });
  };
  // Runs only after the form's request has succeeded, as its onSent.
  const thank = () => {
    showToast({
      message: 'Feedback submitted!',
      icon: 'TICK_FILLED',
      iconColor: themeColor.velmorGreen,
    });
    close();
  };
  return (
    <>
      <ListCard title="Have any suggestions?" leftIcon={ICON} logEvent={LOG} onPress={open} />
      <DynamicBottomSheet
        isVisible={isOpen}
        accessibilityLabel="Have any suggestions?"
        portalName="suggestions"
        onClose={close}
      >
        <SuggestionForm description={bottomSheet?.description} onSent={thank} />
      </DynamicBottomSheet>
    </>
  );
};
