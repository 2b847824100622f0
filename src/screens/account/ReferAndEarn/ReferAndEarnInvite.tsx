/*
 * Presents the referral offer with a button that starts the invitation. The press goes to invite
 * from useInvitation, which gets the link and opens the share sheet; isSharing comes back from the
 * same hook and darkens the screen for that time. Leaving goes through useGoBack rather than a
 * plain step back, since the screen may be opened by a link with nothing below it.
 */
import { StyleSheet, View } from 'react-native';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { TextDecorator } from '@/kit/TextDecorator';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { isSmallDevice } from '@/platform/device/layout';
import { GiftIconWithGlow, getReferEarnCopies } from '@/shared/ReferAndEarn';
import { ReferAndEarnHowItWorks } from './components/ReferAndEarnHowItWorks';
import { useInvitation } from './useInvitation';

export const ReferAndEarnInvite = () => {
  const goBack = useGoBack();
  const { isSharing, invite } = useInvitation();
  const { h1, h2 } = getReferEarnCopies('INVITE_SCREEN');
  return (
    <View style={styles.fill}>
      <VelmorScreen
        screen="ReferAndEarnInvite"
        useNewBackground
        withBack
        onBackPress={goBack}
        withoutLogo
        middleTitle="Invite and Earn"
        scrollableChildren
        buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
        primaryButtonTitle="Invite & Earn"
        primaryButtonOnPress={invite}
      >
        <View style={styles.content}>
          <GiftIconWithGlow iconWidth={142} iconHeight={131} glowType="GLOW_1" />
          <View style={styles.texts}>
            <TextDecorator {...h1} />
            <TextDecorator {...h2} />
          </View>
          <ReferAndEarnHowItWorks />
        </View>
      </VelmorScreen>
      {isSharing ? <View style={styles.shade} /> : null}
    </View>
  );
};

/**
 * The shade is the last child of fill and positioned absolutely, so it lies over the whole screen,
 * header and button included.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 32, paddingTop: isSmallDevice ? 16 : 48, paddingBottom: 24 },
  texts: { gap: 8 },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
});
