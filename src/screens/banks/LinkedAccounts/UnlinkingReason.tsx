/*
 * Asks why an account is being unlinked, then unlinks it. The chosen reason and the typed text
 * live here and are passed down to UnlinkReasons, while the request itself belongs to
 * `useUnlinkAccount`. Submit and Skip share one handler; they differ in that Submit needs a reason
 * first. Both are disabled while the request runs, so it cannot be sent twice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { SkipLink } from './components/SkipLink';
import { UnlinkReasons } from './components/UnlinkReasons';
import { OTHER_REASON } from './data/unlinkReasons';
import { useUnlinkAccount } from './hooks/useUnlinkAccount';

export const UnlinkingReason = ({ navigation, route }: ScreenProps<'UnlinkingReason'>) => {
  // Empty means that nothing is chosen yet, which keeps Submit disabled.
  const [reason, setReason] = useState('');
  const [typedReason, setTypedReason] = useState('');
  // Only the id is taken from the account in the route params, so a copy that has aged since
  // navigation does no harm.
  const { unlink, isUnlinking } = useUnlinkAccount(route.params.account.id, navigation);

  const submit = () => unlink(reason, typedReason);
  const choose = (chosen: string) => {
    setReason(chosen);
    // Text typed for one choice must not be sent with another. Choosing the same reason again
    // empties the field too.
    setTypedReason('');
  };

  return (
    <VelmorScreen
      screen="UnlinkingReason"
      withBack
      withoutLogo
      onBackPress={navigation.goBack}
      rightCta={<SkipLink disabled={isUnlinking} onPress={submit} />}
      showLoader={isUnlinking}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Submit"
      primaryButtonOnPress={submit}
      primaryButtonDisabled={!reason || isUnlinking}
    >
      <KeyboardAwareView showsVerticalScrollIndicator={false} bounces={false}>
        <View style={styles.picture}>
          <assetIndex.UnlinkReason width={90} height={90} />
        </View>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
          {reason === OTHER_REASON
            ? 'Help us with the reason to unlink this account?'
            : 'What’s your reason for unlinking?'}
        </Text>
        <UnlinkReasons
          reason={reason}
          onChoose={choose}
          typedReason={typedReason}
          onType={setTypedReason}
        />
      </KeyboardAwareView>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  picture: { alignItems: 'center', marginTop: 8 },
  title: { marginVertical: 20 },
});
