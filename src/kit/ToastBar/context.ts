import { createContext, useContext } from 'react';
import type { ToastOptions } from './toastQueue';

export type ToastBarContextValue = { showToast(options: ToastOptions): void };

/** Without a provider a toast is dropped, as it is before the bar has mounted. */
export const ToastBarContext = createContext<ToastBarContextValue>({ showToast: () => {} });

export const useToast = () => useContext(ToastBarContext);
