import { useEffect, useRef } from 'react';
import { Modal, type ModalProps, Platform, type View } from 'react-native';
import { useEffectEvent } from '@/platform/effectEvent';
import { onHardwareBackInModal } from '@/platform/hardwareBack';
import { useDialog } from '../Layers';

const isBrowser = Platform.OS === 'web';

/**
 * A modal that keeps the back button to itself. A phone does that by itself; in a browser, Escape
 * and the back button would otherwise reach the screen behind.
 */
export const BackAwareModal = ({ onRequestClose, ...others }: ModalProps) => {
  const close = useEffectEvent(() => onRequestClose?.(undefined as never));
  const isOpen = others.visible !== false;
  const view = useRef<View>(null);
  useDialog(view, { isOpen, isModal: true });
  useEffect(() => {
    if (!isOpen) return;
    return onHardwareBackInModal(() => {
      close();
      return true;
    });
  }, [isOpen]);
  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      {...others}
      // A phone's modal is a window of its own and needs none of this.
      {...(isBrowser ? { ref: view } : undefined)}
      onRequestClose={isBrowser ? undefined : (onRequestClose ?? ignore)}
    />
  );
};

const ignore = () => {};
