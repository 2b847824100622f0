import { useContext, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton, TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { trackDrawerOpen } from '@/services/analytics/events';
import type { StatementRow } from '../data/followAnalysis';
import {
  delayScreenName,
  useWebhookDelayOverlay,
  type WebhookDelayOptions,
} from '../hooks/useWebhookDelayOverlay';
import { BankList, StatementList } from './ProcessingLists';

export type WebhookDelayOverlayProps = WebhookDelayOptions & {
  isVisible: boolean;
  uploadedStatements: StatementRow[];
};

const LOW_WINDOW = 700;

const Content = (props: Omit<WebhookDelayOverlayProps, 'isVisible'> & { onChoice: () => void }) => {
  const delay = useWebhookDelayOverlay(props);
  const { close } = useContext(BottomSheetContext);
  const choose = (run: () => void) => () => {
    props.onChoice();
    run();
    close?.();
  };
  const { WarningClock } = assetIndex;
  const clockSize = useWindowDimensions().height < LOW_WINDOW ? 80 : 132;
  return (
    <>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.scroll}>
        <View style={styles.clock}>
          <WarningClock width={clockSize} height={clockSize} />
        </View>
        <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
          {delay.heading}
        </Text>
        <View style={styles.box}>
          {props.isUploadStatementsView ? (
            <StatementList uploadedStatements={props.uploadedStatements} />
          ) : (
            <BankList plaidInstitutions={props.plaidInstitutions} />
          )}
        </View>
        <View style={styles.line} />
        <Text center color={themeColor.silver} style={styles.subText}>
          {delay.subText}
        </Text>
      </ScrollView>
      {/* Outside the list, so that many banks never hide the ways on. */}
      <View style={styles.buttons}>
        <PrimaryButton
          title={delay.primaryButtonText}
          onPress={choose(delay.onPrimaryButtonPress)}
        />
        {delay.tertiaryButtonText ? (
          <TertiaryButton
            title={delay.tertiaryButtonText}
            onPress={choose(delay.onTertiaryButtonPress)}
          />
        ) : null}
      </View>
    </>
  );
};

/** Tells who takes longer than a minute, and offers the ways on that are open. */
export const WebhookDelayOverlayRevamp = ({ isVisible, ...props }: WebhookDelayOverlayProps) => {
  const { isUserBlocked, onWait } = props;
  // A button closes the sheet too, which then must not count as the wish to wait.
  const hasChosen = useRef(false);
  useEffect(() => {
    if (!isVisible) return;
    hasChosen.current = false;
    trackDrawerOpen({ short_desc: delayScreenName(isUserBlocked) });
  }, [isVisible, isUserBlocked]);
  return (
    <DynamicBottomSheet
      isVisible={isVisible}
      onClose={() => {
        if (!hasChosen.current) onWait();
      }}
    >
      <Content
        {...props}
        onChoice={() => {
          hasChosen.current = true;
        }}
      />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  scroll: { flexShrink: 1 },
  clock: { alignItems: 'center', marginBottom: 16 },
  box: {
    marginTop: 24,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#FFFFFF26',
  },
  line: { height: 1, marginVertical: 24, backgroundColor: themeColor.white, opacity: 0.1 },
  subText: { lineHeight: 24 },
  buttons: { gap: 16, marginTop: 24 },
});
