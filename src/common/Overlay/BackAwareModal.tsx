import { useEffect, useRef } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { onHardwareBackInModal } from '@/platform/hardwareBack';

const isBrowser = Platform.OS === 'web';

/**
 * A modal that keeps the back button to itself. A phone does that by itself; in a browser, Escape
 * and the back button would otherwise reach the screen behind.
 */
export const BackAwareModal = ({ onRequestClose, ...others }: ModalProps) => {
  const close = useRef(onRequestClose);
  close.current = onRequestClose;
  const isOpen = others.visible !== false;
  useEffect(() => {
    if (!isOpen) return;
    return onHardwareBackInModal(() => {
      close.current?.(undefined as never);
      return true;
    });
  }, [isOpen]);
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      {...others}
      onRequestClose={isBrowser ? undefined : (onRequestClose ?? ignore)}
    />
  );
};

const ignore = () => {};
