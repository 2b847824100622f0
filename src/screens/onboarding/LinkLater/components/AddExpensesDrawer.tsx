/*
 * Shows a bottom sheet that asks the user to connect statements. The button closes the sheet and
 * starts connecting after a delay, while closing is logged and passed on to the owner, which
 * decides whether the drawer stays mounted.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { useConnectStatements } from '../hooks/useConnectStatements';

const CONNECT = 'Connect statements';
/** Leaves the sheet the time to go down. */
const CLOSING_MS = 400;

/**
 * A component of its own because the context is read from a provider above it, so it has to be
 * rendered inside the sheet.
 */
const Content = ({ onConnect }: { onConnect: () => void }) => {
  const { close } = useContext(BottomSheetContext);
  const connect = () => {
    logClickEvent({
      short_desc: 'link_later_profile_drawer_primary_click',
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: CONNECT,
      screen: 'link_later_profile_drawer',
    });
    close?.();
    // Starts only after the closing time, so that the next step does not meet the sheet on its way
    // down. The timer is not tied to the component and still fires if the sheet is unmounted by
    // then.
    setTimeout(onConnect, CLOSING_MS);
  };
  return (
    <View style={styles.content}>
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        Add expenses to continue using Velmor
      </Text>
      <assetIndex.VelmorLinkWhite />
      <PrimaryButton title={CONNECT} onPress={connect} containerStyle={styles.button} />
    </View>
  );
};

/** For what cannot work without expenses. */
export const AddExpensesDrawer = ({ closeBottomSheet }: { closeBottomSheet: () => void }) => {
  const connect = useConnectStatements();
  // Logs before telling the owner, who may unmount the drawer at once.
  const onClose = () => {
    logInfoEvent({ short_desc: 'close_link_later_profile_drawer' });
    closeBottomSheet();
  };
  return (
    <DynamicBottomSheet isVisible onClose={onClose}>
      <Content onConnect={connect} />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24 },
  button: { alignSelf: 'stretch' },
});
