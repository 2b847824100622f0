/*
 * Draws one account in the list and opens its details when pressed. The texts and the status are
 * derived from the account on each render, then shared by the card face, the tag and the press
 * handler.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CARD_STATUS } from '@/constants/categories';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { LinkedAccount } from '@/contract/records/linkedAccount';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import type { AppNavigation } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { getCardStatusInfo } from '../data/cardStatus';
import { getCardTexts } from '../data/cardTexts';
import { CardFace } from './CardFace';
import { CardTag } from './CardTag';

/**
 * Only `navigate` is asked for, so any navigation object that has it will do.
 */
type Props = { account: LinkedAccount; navigation: Pick<AppNavigation, 'navigate'> };

export const Card = ({ account, navigation }: Props) => {
  const { id } = account;
  const texts = getCardTexts(account);
  const cardStatus = getCardStatusInfo(account);
  // The same texts go into the event and the route params, so the details screen shows the wording
  // of the pressed card without deriving it again. The account itself is not passed, only its id,
  // and is looked up there.
  const openDetails = () => {
    logClickEvent({
      short_desc: 'ClickCardDetails',
      text: '',
      type: CLICK_EVENT_TYPE.CARD,
      extraParams: { accountId: id, ...texts },
    });
    navigation.navigate('CardDetails', { ...texts, id });
  };
  return (
    <Touchable onPress={openDetails} style={styles.card}>
      <CardFace
        {...texts}
        account={account}
        cardStatus={cardStatus}
        tag={
          <CardTag
            account={account}
            cardStatus={cardStatus}
            isNormalCard={cardStatus.key === CARD_STATUS.Normal}
          />
        }
        arrow={<Icon type="CHEVRON_RIGHT" color={themeColor.white} />}
      >
        <Image source={assetIndex.chip} style={styles.chip} alt="" />
      </CardFace>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  // That of its face, for the ring around it.
  card: { borderRadius: 12 },
  chip: { width: 36, height: 28 },
});
