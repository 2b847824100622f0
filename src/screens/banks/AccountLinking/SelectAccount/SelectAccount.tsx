/*
 * Draws the step in which the user ticks the accounts of a bank that are to be linked.
 * SelectAccountRevamp calls useSelectAccount once and hands the whole result down as the screen
 * prop, so the heading, the lists and the sheets show the same selection and no component here
 * keeps state. Content picks the body, while the frame around it sets its button, background and
 * overlay from the same result. The sheets are mounted only while their flag is set, so opening
 * and closing them is up to the hook.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { BankLogo } from '@/shared/BankLogo';
import { AccountLinkProgressWillLostBottomSheet } from './components/AccountLinkProgressWillLostBottomSheet';
import { ListContainerRevamp, ListHeader, LoadingList } from './components/AccountLists';
import { ConnectionTimedOutBottomSheet } from './components/ConnectionTimedOutBottomSheet';
import { AccountListBottomSheet, InfoBottomSheet, InfoButton } from './components/InfoSheets';
import { getUnlinkedHeading } from './selection';
import { useSelectAccount } from './useSelectAccount';

/**
 * Taken from the hook's return type, so a field renamed or removed there shows up here as a type
 * error.
 */
type Screen = { screen: ReturnType<typeof useSelectAccount> };

const Header = ({ screen }: Screen) => {
  // The information button needs both kinds: it explains which accounts of this bank are linked
  // already, next to those that were unlinked.
  const { institution, hasUnlinkedAccounts, hasConnectedAccounts } = screen;
  // The name may be missing, and the default gives the logo and the text a string in that case.
  const { name = '', logo_base64_encoded } = institution;
  // Both kinds count together: 2 new and 1 unlinked account ticked read "3 selected".
  const count = screen.numberOfSelectedNewAccounts + screen.numberOfSelectedUnlinkedAccounts;
  return (
    <View style={styles.header}>
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header">
        {screen.heading}
      </Text>
      <View style={styles.divider} />
      <View style={styles.bank}>
        <BankLogo
          bankName={name}
          base64Uri={logo_base64_encoded}
          customFontSize={themefonts.font14}
          style={styles.logo}
        />
        <Text fontWeight="SemiBold" numberOfLines={1} style={styles.bankName}>
          {name}
        </Text>
        {hasUnlinkedAccounts && hasConnectedAccounts ? (
          <InfoButton label="Accounts already linked" onPress={screen.accountListSheet.show} />
        ) : null}
        <Text fontSize={themefonts.font13} color={themeColor.silver} style={styles.count}>
          {`${count} selected`}
        </Text>
      </View>
    </View>
  );
};

const Lists = ({ screen }: Screen) => {
  // New accounts come first. Their heading and the divider below them appear only if unlinked
  // accounts follow, since a single list of new accounts is explained by the screen heading. The
  // number in the unlinked heading is that of ticked accounts, so it changes with each tick. The
  // lists have separate handlers because the two kinds are toggled by different actions.
  const { hasNewAccounts, hasUnlinkedAccounts } = screen;
  // The fade runs from the background colour with an alpha of 00 to the same colour in full.
  // Appending the alpha works only while onbRevampBgColor is a six-digit hex string.
  return (
    <View style={styles.lists}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
        {hasNewAccounts ? (
          <ListContainerRevamp
            headerComponent={
              hasUnlinkedAccounts ? (
                <ListHeader icon="CHAIN_LINK" title="New accounts to link" />
              ) : null
            }
            accounts={screen.newAccounts}
            onCheckBoxPress={screen.onNewAccountCheckBoxPress}
            showDivider={hasUnlinkedAccounts}
          />
        ) : null}
        {hasUnlinkedAccounts ? (
          <ListContainerRevamp
            headerComponent={
              <ListHeader
                icon="CHAIN_UNLINK"
                title={getUnlinkedHeading(screen.numberOfSelectedUnlinkedAccounts)}
              >
                <InfoButton label="About unlinked accounts" onPress={screen.infoSheet.show} />
              </ListHeader>
            }
            accounts={screen.unlinkedAccounts}
            onCheckBoxPress={screen.onUnlinkedAccountCheckBoxPress}
          />
        ) : null}
      </ScrollView>
      <LinearGradient
        colors={[`${themeColor.onbRevampBgColor}00`, themeColor.onbRevampBgColor]}
        style={styles.fade}
      />
    </View>
  );
};

/**
 * This can also stand under the loader while the hook asks whether accounts were saved earlier.
 */
const NothingToChoose = () => (
  <View style={styles.empty}>
    <Image source={assetIndex.bankWarning} resizeMode="contain" style={styles.picture} />
    <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
      No accounts to select yet
    </Text>
  </View>
);

/**
 * The order of the checks matters. An expired connection comes first and keeps placeholders behind
 * its sheet, whatever the lists hold. isSavedAlready is true only when hasNothingToChoose is true
 * as well, so it has to be tested before it; otherwise the empty message would show just before
 * the flow moves on.
 */
const Content = ({ screen }: Screen) => {
  if (screen.isPendingItemExpired) return <LoadingList />;
  if (screen.isSavedAlready) return null;
  if (screen.hasNothingToChoose) return <NothingToChoose />;
  // During saving the whole body takes no touches, scrolling included, so the ticks on show stay
  // those being saved.
  return (
    <View style={[styles.content, screen.isSaving && styles.untouchable]}>
      <Header screen={screen} />
      <Lists screen={screen} />
    </View>
  );
};

export const SelectAccountRevamp = () => {
  const screen = useSelectAccount();
  // With nothing to choose, the one button turns into a way to connect a bank. Its title, handler
  // and disabled state switch on the same flag and must stay together: the usual disabled state is
  // true when nothing is ticked and would block the only way on.
  const { hasNothingToChoose, fullScreenOverlayType, institution } = screen;
  // The sheets are siblings placed after the screen, so they are drawn over it and not inside its
  // layout.
  return (
    <>
      <VelmorScreen
        screen="SelectAccount"
        useNewBackground={hasNothingToChoose || screen.isPendingItemExpired}
        outerMostStyles={styles.screen}
        withoutLogo
        withBack={screen.showBack}
        onBackPress={screen.onBackPress}
        containerStyle={styles.fullWidth}
        // The sheet in front has a button of its own; one behind it could still be reached by keys.
        buttonCase={
          screen.isPendingItemExpired ? BUTTON_GROUP.NO_BUTTONS : BUTTON_GROUP.ONLY_PRIMARY
        }
        primaryButtonTitle={hasNothingToChoose ? 'Connect your account' : screen.primaryButtonTitle}
        primaryButtonOnPress={hasNothingToChoose ? screen.connectBank : screen.primaryButtonOnPress}
        primaryButtonDisabled={
          hasNothingToChoose ? screen.isSavedAlready : screen.primaryButtonDisabled
        }
        primaryButtonLoading={screen.isSaving}
        stickyfooter={
          screen.bottomText ? (
            <Text center fontSize={themefonts.font13} style={styles.footer}>
              {screen.bottomText}
            </Text>
          ) : null
        }
        overlayProps={{
          overlayType: fullScreenOverlayType,
          isVisible: fullScreenOverlayType !== OVERLAY_TYPE.NONE,
          onButtonPress: screen.retryFetchingPendingAccountInfo,
        }}
      >
        <Content screen={screen} />
      </VelmorScreen>
      {screen.isPendingItemExpired ? (
        <ConnectionTimedOutBottomSheet
          bankName={institution.name}
          onConnect={screen.reconnectBank}
        />
      ) : null}
      {screen.infoSheet.isVisible ? <InfoBottomSheet onClose={screen.infoSheet.hide} /> : null}
      {screen.accountListSheet.isVisible ? (
        <AccountListBottomSheet
          institution={institution}
          accounts={screen.connectedAccounts}
          onClose={screen.accountListSheet.hide}
        />
      ) : null}
      {screen.isAccountLinkProgressWillLostBottomSheetVisible ? (
        <AccountLinkProgressWillLostBottomSheet
          onClose={screen.hideAccountLinkProgressWillLostBottomSheet}
          onSkip={screen.onSkipAccountLinkProgress}
        />
      ) : null}
    </>
  );
};

export const SelectAccountFC = () => <SelectAccountRevamp />;

/**
 * The 50 of padding under the lists matches the height of the fade, so the last card can be
 * scrolled out from under it.
 */
const styles = StyleSheet.create({
  // Only this: the bar above stays black like the heading below it, and both look like one.
  screen: { backgroundColor: themeColor.onbRevampBgColor },
  fullWidth: { marginHorizontal: 0 },
  content: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  header: { padding: 16, paddingTop: 4, backgroundColor: themeColor.black },
  divider: { height: 1, marginVertical: 16, backgroundColor: themeColor.black70 },
  bank: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 28, height: 28, borderRadius: 14 },
  bankName: { flexShrink: 1, textTransform: 'uppercase' },
  count: { marginLeft: 'auto' },
  lists: { flex: 1 },
  scrolled: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 50 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 50, pointerEvents: 'none' },
  footer: { paddingHorizontal: 56, paddingVertical: 10, lineHeight: 18 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16, gap: 16 },
  picture: { width: 140, height: 140 },
});
