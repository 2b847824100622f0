/*
 * Shows a modal with a title, a content area and buttons, all described by `overlayData`. Its
 * opening is logged on mount; after that each press is logged first and then passed to the parent
 * through `onClose` and `moveNext`. The component keeps no visibility state, so it goes away only
 * when the parent stops rendering it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type {
  DynamicWebFlowScreenView,
  DynamicWebOverlayData,
} from '@/contract/records/dynamicWebFlow';
import { BottomContainer } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { BackAwareModal } from '@/kit/Overlay';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent, trackPopUpOpen } from '@/services/analytics/events';
import { CTA_ACTION_TYPES } from '@/store/slices/dynamicWebFlow';
import { buttonCaseOf } from './buttonCaseOf';
import { OverlayContent } from './OverlayContent';

type Props = {
  flowName: string;
  overlayData: DynamicWebOverlayData;
  totalDeductionCategories: number;
  /**
   * Called with a view to switch the screen under the overlay to it, or with none to leave that
   * screen's view as it is.
   */
  onClose: (view?: DynamicWebFlowScreenView) => void;
  moveNext: () => void;
};

const screen = 'DynamicWebOverlay';
const clicks = {
  PRIMARY: 'DynamicWebOverlayPrimaryClick',
  SECONDARY: 'DynamicWebOverlaySecondaryClick',
  TERTIARY: 'DynamicWebOverlayTertiaryClick',
} as const;

/** Covers the whole screen and closes only through its own controls. */
export const Overlay = (props: Props) => {
  const { flowName, overlayData, totalDeductionCategories, onClose, moveNext } = props;
  const { title, withClose, onCloseAction, contentType } = overlayData;
  const logOpening = useEffectEvent(() => {
    trackPopUpOpen({ short_desc: screen, extraParams: { flowName, contentType } });
  });
  // The empty list ties this to mounting, so a later change of `flowName` or `contentType` is not
  // logged as another opening. The frame unmounts a closed overlay, so opening it again is logged
  // again.
  useEffect(() => logOpening(), []);

  // Shared by the cross and the modal's close request, so both are logged as a cross click and
  // both apply `onCloseAction`. Without `withClose` neither is wired up, and leaving depends on
  // the buttons.
  const onCross = () => {
    logClickEvent({
      short_desc: 'DynamicWebOverlayCrossClick',
      type: CLICK_EVENT_TYPE.ICON,
      screen,
      extraParams: { flowName, onCloseAction },
    });
    onClose(onCloseAction);
  };
  // Builds the title and press handler of one button. An action that is absent or not one of the
  // two handled here is logged and leaves the overlay open.
  const button = (type: keyof typeof clicks, text?: string, ctaActionType?: string) => ({
    title: text,
    onPress: () => {
      const extraParams = { flowName, ctaActionType };
      logClickEvent({ short_desc: clicks[type], text, type, screen, extraParams });
      // With an `onCloseAction` of secondView, for example, the screen shows its second view once
      // the overlay is gone.
      if (ctaActionType === CTA_ACTION_TYPES.CLOSE) onClose(onCloseAction);
      if (ctaActionType === CTA_ACTION_TYPES.MOVE_NEXT) {
        // No view is passed, so the screen being left keeps its current one. When the next screen
        // is pushed, this one stays mounted beneath it, and without this call its overlay would
        // still be open on return.
        onClose();
        moveNext();
      }
    },
  });

  return (
    <BackAwareModal animationType="fade" onRequestClose={withClose ? onCross : undefined}>
      <SafeAreaView style={styles.area}>
        <View style={styles.header}>
          <View style={styles.title} accessibilityRole="header">
            <TextDecorator
              value={title}
              variables={{ totalDeductionCategories }}
              type="BASE"
              fontWeight="SemiBold"
              center
            />
          </View>
          {withClose ? (
            <Touchable accessibilityLabel="Close" onPress={onCross} style={styles.cross}>
              <Icon type={Icon.TYPE.WRONG} color={themeColor.white} />
            </Touchable>
          ) : null}
        </View>
        <View style={styles.content}>
          <OverlayContent overlayData={overlayData} />
        </View>
        <BottomContainer
          buttonCase={buttonCaseOf(overlayData)}
          primaryButton={button(
            'PRIMARY',
            overlayData.primaryButtonTitle,
            overlayData.primaryButtonOnPress,
          )}
          secondaryButton={button(
            'SECONDARY',
            overlayData.secondaryButtonTitle,
            overlayData.secondaryButtonOnPress,
          )}
          tertiaryButton={button(
            'TERTIARY',
            overlayData.tertiaryButtonTitle,
            overlayData.tertiaryButtonOnPress,
          )}
          scrollableChildren
        />
      </SafeAreaView>
    </BackAwareModal>
  );
};

/**
 * The cross is positioned outside the layout flow, so the title's padding of 56 on both sides
 * leaves room for it and keeps the title centred.
 */
const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
  header: { minHeight: 50, justifyContent: 'center' },
  title: { paddingHorizontal: 56 },
  cross: { position: 'absolute', right: 16, padding: 4 },
  content: { flex: 1, justifyContent: 'center' },
});
