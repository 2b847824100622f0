/*
 * Tells the user that the upload link went out by email, in a bottom sheet with a single button.
 * The sheet is visible for as long as it is mounted, so the parent opens and closes it by
 * rendering it or not, and has to unmount it when `onClose` is called. The button inside reaches
 * the sheet through its context and does not call the parent itself.
 */
import { useContext, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { TextDecorator } from '@/kit/TextDecorator';
import { themeColor } from '@/kit/theme';
import { logInfoEvent, trackDrawerOpen } from '@/services/analytics/events';
import { selectEmail } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';

/**
 * Serves as the screen name and as the prefix of the event names, so changing it renames them all
 * in analytics.
 */
const NAME = 'UploadFromComp';

const Content = () => {
  const { close } = useContext(BottomSheetContext);
  // Without a known email the sentence is still shown, with an empty place for the address.
  const email = useSelector(selectEmail) ?? '';
  return (
    <View style={styles.content}>
      <Image source={assetIndex.greenLetterIcon} resizeMode="contain" style={styles.picture} />
      <TextDecorator
        center
        type="H6"
        fontWeight="SemiBold"
        value="A link was sent to {{email|ExtraBold|color|deductionGreen}} to upload your bank statements"
        variables={{ email }}
      />
      <Text type="BASE" center color={themeColor.silver}>
        {'Follow the steps shared in the email to\n upload bank statements from your computer'}
      </Text>
      <PrimaryButton
        title="Got it!"
        logEvent={{ shortDesc: `${NAME}_Gotit`, screen: NAME }}
        onPress={() => close?.()}
        containerStyle={styles.button}
      />
    </View>
  );
};

export const EmailSentForUploadLinkBottomSheet = ({ onClose }: { onClose: () => void }) => {
  // The empty dependency list counts one opening per mount, however often the parent renders
  // again.
  useEffect(() => trackDrawerOpen({ short_desc: NAME }), []);
  // Logs before handing over, since the parent may unmount the sheet in `onClose`.
  const handleClose = () => {
    logInfoEvent({ short_desc: `${NAME}_CloseDrag`, screen: NAME });
    onClose();
  };
  return (
    <DynamicBottomSheet isVisible portalName="uploadStatementsBottomSheet" onClose={handleClose}>
      <Content />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  picture: { width: 96, height: 96 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
