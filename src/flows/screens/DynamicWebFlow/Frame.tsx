/*
 * Wraps a template's content in the shared screen shell and draws the overlay as its last child
 * while one is open. Button titles and actions come from the current view, and each press hands
 * both back to the hook's click handlers, which log it and decide what follows. The overlay's
 * callbacks are passed straight through, so its visibility stays in the hook and not here.
 */
import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { buttonCaseOf } from './buttonCaseOf';
import { Overlay } from './Overlay';
import type { TemplateProps } from './useDynamicWebFlow';

type Props = TemplateProps & {
  children: ReactNode;
  shouldShowLinearGradient?: boolean;
  /**
   * A shared value and not a number, so the buttons can fade without rendering this component
   * again.
   */
  buttonOpacity?: SharedValue<number>;
};

/** What both templates have around their content. */
export const Frame = (props: Props) => {
  // `view` is the data of the view now chosen, so a switch to another view changes titles, actions
  // and overlay together.
  const { templateData: view, totalDeductionCategories, flowName } = props;
  return (
    <VelmorScreen
      useNewBackground
      hasExplicitStatusBar
      scrollableChildren
      shouldShowLinearGradient={props.shouldShowLinearGradient}
      withoutLogo
      withBack={view.withBack === true}
      onBackPress={props.onBackPress}
      bottomContainerOpacityValue={props.buttonOpacity}
      buttonCase={buttonCaseOf(view)}
      primaryButtonTitle={view.primaryButtonTitle}
      primaryButtonOnPress={() =>
        props.handlePrimaryClick(view.primaryButtonTitle, view.primaryButtonOnPress)
      }
      secondaryButtonTitle={view.secondaryButtonTitle}
      secondaryButtonOnPress={() =>
        props.handleSecondaryClick(view.secondaryButtonTitle, view.secondaryButtonOnPress)
      }
      tertiaryButtonTitle={view.tertiaryButtonTitle}
      tertiaryButtonOnPress={() =>
        props.handleTertiaryClick(view.tertiaryButtonTitle, view.tertiaryButtonOnPress)
      }
    >
      {props.children}
      {props.isOverlayVisible && view.overlayData ? (
        <Overlay
          flowName={flowName}
          overlayData={view.overlayData}
          totalDeductionCategories={totalDeductionCategories}
          onClose={props.closeOverlay}
          moveNext={props.moveNext}
        />
      ) : null}
    </VelmorScreen>
  );
};
