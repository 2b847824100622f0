/*
 * Lays out one account: its card, a line on its status, its use, its data and the actions on
 * offer. Two facts derived from the account steer what is shown: whether it is unlinked and
 * whether its status is a quiet one. Nothing is changed here; a pressed row logs its action and
 * hands it to the parent, which opens the matching sheet or dialog.
 */
import { StyleSheet, View } from 'react-native';
import { CARD_STATUS } from '@/constants/categories';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Divider } from '@/kit/Divider';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { type AccountAction, logAccountAction, QUIET_STATES } from '../data/accountActions';
import { getCardStatusInfo } from '../data/cardStatus';
import type { CardTexts } from '../data/cardTexts';
import { AccountInformation } from './AccountInformation';
import { ActionRow } from './ActionRow';
import { CardFace } from './CardFace';
import { CardTag } from './CardTag';
import { UseTypeRow } from './UseTypeRow';

/**
 * The card texts are part of the props, so the component can collect them as `texts` and pass them
 * on to CardFace unchanged.
 */
type Props = CardTexts & {
  account: LinkedAccount;
  isSavingUseType: boolean;
  onAction: (action: AccountAction) => void;
};

/**
 * Drawn out to the left by the side margin, so the divider begins further out than the rows it
 * separates.
 */
const Line = () => <Divider style={styles.line} />;

/** The account's card, what is known of it, and what can be done with it. */
export const AccountDetails = ({ account, isSavingUseType, onAction, ...texts }: Props) => {
  const cardStatus = getCardStatusInfo(account);
  const isUnlinked = Boolean(account.unlinked);
  // A quiet state shows the balance and, while the account is linked, hides deletion. So a linked
  // quiet account offers reset and unlink, a linked one with a problem offers reset, unlink and
  // delete, and an unlinked one offers reset and delete.
  const isQuiet = QUIET_STATES.includes(cardStatus.key);
  // Returns a handler instead of acting at once, so it can be called while rendering. The action
  // is logged at the press, which also counts those the user then cancels.
  const start = (action: AccountAction) => () => {
    logAccountAction(action, account.id);
    onAction(action);
  };
  return (
    <View>
      <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
        Account details
      </Text>
      <CardFace
        {...texts}
        account={account}
        cardStatus={cardStatus}
        isDimmed={isUnlinked}
        tag={cardStatus.key === CARD_STATUS.Normal ? null : <CardTag cardStatus={cardStatus} />}
      />
      {cardStatus.desc ? (
        <Text type="S" color={themeColor[cardStatus.text_color]} style={styles.description}>
          {cardStatus.desc}
        </Text>
      ) : null}
      {isUnlinked ? null : (
        <View style={styles.block}>
          <UseTypeRow
            type={account.card_usage_type}
            isSaving={isSavingUseType}
            onEdit={start('useType')}
          />
        </View>
      )}
      {isUnlinked ? null : <Line />}
      <View style={styles.block}>
        <AccountInformation account={account} showBalance={isQuiet} />
      </View>
      <Line />
      <ActionRow
        title="Reset expenses"
        isBusy={cardStatus.key === CARD_STATUS.InProgress}
        onPress={start('reset')}
      />
      {isUnlinked ? null : (
        <>
          <Line />
          <ActionRow title="Unlink account" onPress={start('unlink')} />
        </>
      )}
      {isQuiet && !isUnlinked ? null : (
        <>
          <Line />
          <ActionRow title="Delete account" onPress={start('delete')} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginTop: 8, marginBottom: 20 },
  description: { marginTop: 12 },
  block: { paddingVertical: 20 },
  line: { marginLeft: -MARGIN_SIDE },
});
