import { themeColor } from '@/constants/themeColors';

const LOOK = {
  boxSizing: 'border-box',
  width: '328px',
  maxWidth: 'calc(100vw - 32px)',
  padding: '24px',
  border: `1px solid ${themeColor.black70}`,
  borderRadius: '16px',
  backgroundColor: themeColor.black90,
  color: themeColor.white,
  colorScheme: 'dark',
  fontFamily: 'Inter-Regular, sans-serif',
  textAlign: 'center',
};

const PLACE_LOOK = {
  display: 'flex',
  justifyContent: 'center',
  minHeight: '44px',
  // On a dark page browsers put white behind a frame that is made for light ones.
  colorScheme: 'light',
};

const CANCEL_LOOK = {
  width: '100%',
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

/** A window of the page itself, above everything that the app shows. */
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

  dialog.append(place, cancel);
  dialog.onclose = () => {
    dialog.remove();
    onClose();
  };
  document.body.append(dialog);
  dialog.showModal();
  return { place, close: () => dialog.close() };
};
