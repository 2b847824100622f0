/*
 * Joins a component to a snackbar store and the view that draws it. Each mounted instance has its
 * own store, whose `open` and `close` reach the component as props.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { SnackbarView } from './SnackbarView';
import { createSnackbar, type SnackbarConfig } from './snackbar';

export type { SnackbarConfig } from './snackbar';

export type SnackbarProps = {
  snackbarShowMessage: (config: SnackbarConfig) => void;
  closeSnackbar: () => void;
};

/** Gives a component a snackbar of its own, drawn above its content. */
export const withSnackbar = <Own extends object>(Component: ComponentType<Own & SnackbarProps>) => {
  const WithSnackbar = (props: Own) => {
    // Handed over as an initialiser, so later renders keep the store and its functions unchanged.
    const [snackbar] = useState(createSnackbar);
    // `stop` serves as the cleanup and clears the timers on unmount.
    useEffect(() => snackbar.stop, [snackbar]);
    return (
      <>
        <Component {...props} snackbarShowMessage={snackbar.open} closeSnackbar={snackbar.close} />
        <SnackbarView snackbar={snackbar} />
      </>
    );
  };
  WithSnackbar.displayName = `withSnackbar(${Component.displayName ?? Component.name})`;
  return WithSnackbar;
};
