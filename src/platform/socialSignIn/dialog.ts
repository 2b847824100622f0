import { themeColor } from '@/constants/themeColors';
import { onHardwareBackInModal } from '../hardwareBack';

const LOOK = {
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  border: '0',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: themeColor.black120,
  fontFamily: 'Inter-Regular, sans-serif',
};

const PLACE_LOOK = {
  minHeight: '44px',
  // On a dark page browsers put white behind a frame that is made for light ones.
  colorScheme: 'light',
};

const CANCEL_LOOK = {
  width: '280px',
  height: '44px',
  marginTop: '16px',
  border: '0',
  borderRadius: '8px',
  backgroundColor: 'transparent',
  color: themeColor.white,
  font: 'inherit',
  fontSize: '16px',
  cursor: 'pointer',
};

/** A page of its own, above everything that the app shows. */
export const openDialog = (title: string, onClose: () => void) => {
  const dialog = document.createElement('dialog');
  Object.assign(dialog.style, LOOK);
  dialog.setAttribute('aria-label', title);

  const place = document.createElement('div');
  Object.assign(place.style, PLACE_LOOK);

  const cancel = document.createElement('button');
  Object.assign(cancel.style, CANCEL_LOOK);
  cancel.textContent = 'Cancel';
  cancel.onclick = () => dialog.close();

  const stopListening = onHardwareBackInModal(() => {
    dialog.close();
    return true;
  });
  // The screen below would take the same key for its own.
  dialog.onkeydown = (event) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    dialog.close();
  };
  dialog.onclose = () => {
    stopListening();
    dialog.remove();
    onClose();
  };
  dialog.append(place, cancel);
  document.body.append(dialog);
  dialog.showModal();
  return { place, close: () => dialog.close() };
};
