import { Component, createContext, Fragment, type ReactNode } from 'react';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { hideSplash } from '@/platform/splash';
import { dropSavedState } from '@/services/actions/session';
import { captureSentryException } from '@/services/analytics/sinks';
import { dispatch } from '@/store/storeRef';
import { LastResort } from '../shell/LastResort';

/** True while a failure at the start may lie in what was saved: the guard then wants to hear of it. */
export const SavedStateSuspicion = createContext(false);

type State = { failures: number; hasError: boolean };

/** An app that fails at its start would do so at every start, behind a splash screen that stays. */
export class SavedStateGuard extends Component<{ children: ReactNode }, State> {
  state: State = { failures: 0, hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: unknown) {
    captureSentryException(error, 'SavedStateGuardDidCatch');
    if (this.state.failures > 0) {
      hideSplash();
      return;
    }
    dispatch(dropSavedState());
    this.tryAgain();
  }

  tryAgain = () => this.setState(({ failures }) => ({ failures: failures + 1, hasError: false }));

  render() {
    const { failures, hasError } = this.state;
    if (!hasError) {
      return (
        <SavedStateSuspicion.Provider value={failures === 0}>
          <Fragment key={failures}>{this.props.children}</Fragment>
        </SavedStateSuspicion.Provider>
      );
    }
    if (failures === 0) return null;
    return (
      <LastResort>
        <CompStatusOverlay2
          isVisible
          overlayType={OVERLAY_TYPE.ERROR}
          buttonTitle="Try again"
          onButtonPress={this.tryAgain}
          screen="SavedStateGuard"
        />
      </LastResort>
    );
  }
}
