import { type ReactNode, useEffect, useRef, useState } from 'react';
import { showNoticesWith } from '@/services/notices';
import { ToastBarContext, type ToastBarContextValue } from './context';
import { Toast, type ToastHandle } from './Toast';

export { ToastBarContext, useToast } from './context';
export { Toast } from './Toast';
export type { ToastOptions } from './toastQueue';

/** Mounted once, near the root: its bar lies above every screen and sheet. */
export const ToastBarProvider = ({ children }: { children?: ReactNode }) => {
  const bar = useRef<ToastHandle>(null);
  const [value] = useState<ToastBarContextValue>(() => ({
    // In the next turn, so that a caller may first finish what it is drawing.
    showToast: (options) => {
      setTimeout(() => bar.current?.showToast(options), 0);
    },
  }));
  useEffect(
    () =>
      showNoticesWith(value.showToast, (isMeant) => {
        setTimeout(() => bar.current?.withdrawToasts(isMeant), 0);
      }),
    [value],
  );
  return (
    <ToastBarContext.Provider value={value}>
      {children}
      <Toast ref={bar} />
    </ToastBarContext.Provider>
  );
};
