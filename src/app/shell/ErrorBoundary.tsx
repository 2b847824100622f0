/*
 * Catches errors thrown while its children are drawn, reports them and shows an error page with a
 * button. React first calls getDerivedStateFromError, then render with the new state, and
 * componentDidCatch once the result is committed. LastResort wraps the error page in case that one
 * fails too.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { CompStatusOverlay2 } from '@/kit/StatusOverlay';
import { logClickEvent, logDebugEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { noteMissingNetwork } from '@/services/missingNetwork';
import { SavedStateSuspicion } from '../App/SavedStateGuard';
import { LastResort } from './LastResort';

const BUTTON = 'Go Back';

type Props = { id?: string | number | null; children?: ReactNode };

/** Shows a way back in place of an empty app when a part of it cannot be drawn. */
export class ErrorBoundary extends Component<Props, { hasError: boolean; error?: unknown }> {
  static contextType = SavedStateSuspicion;
  state: { hasError: boolean; error?: unknown } = { hasError: false };
  /**
   * A plain field and not state, since changing it needs no new drawing. It is still false while
   * the very first drawing fails.
   */
  hasStood = false;

  componentDidMount() {
    this.hasStood = true;
  }

  static getDerivedStateFromError(error: unknown) {
    logDebugEvent({
      short_desc: 'ErrorBoundaryGetDerivedState',
      extraParams: { error: getNonSensitiveErrStringForLogging(error) },
    });
    // The error is kept so that render can throw it again.
    return { hasError: true, error };
  }

  componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
    // Not awaited: the reports below go out without waiting for the network check.
    void noteMissingNetwork();
    captureSentryException(error, 'ErrorBoundaryDidCatch', { errorInfo });
    logDebugEvent({
      short_desc: 'ErrorBoundaryDidCatch',
      extraParams: {
        error: getNonSensitiveErrStringForLogging(error),
        errorInfo: getNonSensitiveErrStringForLogging(errorInfo),
      },
      platformsInfo: { uxcam: true },
    });
  }

  goBack = () => {
    logClickEvent({
      short_desc: 'ErrorBoundaryOnClickBack',
      text: BUTTON,
      type: CLICK_EVENT_TYPE.PRIMARY,
      extraParams: { moreInfo: 'ErrorBoundaryFile' },
    });
    // Draws the children anew. If they throw again, the error page returns.
    this.setState({ hasError: false });
  };

  render() {
    if (!this.state.hasError) return this.props.children;
    // Before the first mount, with the context set to true, the error is passed on to the next
    // boundary above instead of being shown here.
    if (!this.hasStood && this.context === true) throw this.state.error;
    return (
      <LastResort>
        <CompStatusOverlay2
          isVisible
          overlayType={OVERLAY_TYPE.ERROR}
          buttonTitle={BUTTON}
          onButtonPress={this.goBack}
          screen="ErrorBoundary"
        />
      </LastResort>
    );
  }
}
