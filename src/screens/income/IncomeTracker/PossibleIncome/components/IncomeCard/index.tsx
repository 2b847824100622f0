/*
 * Draws the swipe card on which a merchant's deposits are accepted, rejected or put off.
 * IncomeCard works out from the number of deposits and the choice made for the group what may be
 * decided now, then hands CardHalves two parts: About, with the merchant and the amount, and the
 * decision half, with the group's options above the action buttons. The card keeps no state of its
 * own, so each choice goes up through a callback and comes back as props. `deposits` must hold at
 * least one entry, because the name, the logo and the date are read from the first.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BUCKET, type Bucket, SWIPE_ACTIONS } from '@/constants/classification';
import { CurrencyNumberFormat } from '@/constants/helpers/money';
import { dateToFromNowDaily } from '@/constants/helpers/relativeDays';
import { countOf } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useIsLow, useIsSideways } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { BankLogo } from '@/shared/BankLogo';
import { CardHalves } from '@/shared/SwipeCard/CardHalves';
import { shortMerchantName } from '@/shared/SwipeCard/shortMerchantName';
import { useSelector } from '@/store/useSelector';
import { ActionSeal } from '../../../components/ActionSeal';
import { CardActions, cardFrame, cardGlow, TALL_WINDOW } from '../../../components/CardActions';
import type { IncomeAction } from '../../data/incomeActions';
import { DashedLink } from './DashedLink';
import { GroupOptions } from './GroupOptions';

type Props = {
  /** More than one make a card that is decided all together, or not yet at all. */
  deposits: TransactionRecord[];
  /** How many deposits the merchant has, of which the card may show one. */
  groupSize: number;
  bucket: Bucket;
  /**
   * Matters for a card with several deposits: until it is true, such a card is locked.
   */
  allTogether: boolean;
  /**
   * The action whose seal lies over the card; without it no seal is drawn.
   */
  sealType?: IncomeAction;
  isAskingForChoice: boolean;
  onAskedForChoice: () => void;
  onOneAtATime: () => void;
  onAllTogether: () => void;
  openListView: () => void;
  performSwipe: (action: IncomeAction) => void;
};

/**
 * What both halves of About need; the list view opens from the detail screen as well as from the
 * deposit count.
 */
type AboutProps = Pick<Props, 'deposits' | 'openListView'>;

/**
 * Takes name and logo from the first deposit, which speaks for the whole group. In line, the logo
 * is left out and the name is smaller and not centred, as the amount shares the row.
 */
const Merchant = ({ deposits, openListView, isInLine }: AboutProps & { isInLine: boolean }) => {
  const [first] = deposits;
  const navigation = useAppNavigation();
  // An account that is not among the linked ones gives undefined here rather than an error, and
  // the logo then has only the bank name to go by.
  const logo = useSelector(
    ({ plaidAccountInfo }) =>
      plaidAccountInfo.plaidAccounts.find(({ id }) => id === first.plaid_account_id)
        ?.plaid_institution.logo_base64_encoded,
  );
  // The detail screen gets the ids of all deposits on the card, not just of the first, and the
  // callback with which it can open the list.
  const openDetail = () =>
    navigation.navigate('DepositDetail', {
      depositIds: deposits.map(({ id }) => id),
      openListView,
    });
  return (
    <>
      {isInLine ? null : (
        <BankLogo
          base64Uri={logo}
          bankName={first.account ?? first.merchant_name}
          style={cardStyles.logo}
        />
      )}
      <Text
        accessibilityRole="header"
        fontWeight="SemiBold"
        fontSize={isInLine ? themefonts.font20 : themefonts.font24}
        center={!isInLine}
        style={isInLine ? cardStyles.merchantInLine : cardStyles.merchant}
      >
        {shortMerchantName(first.merchant_name)}
      </Text>
      <DashedLink title="View Details" width={90} onPress={openDetail} />
    </>
  );
};

/**
 * Adds up the deductible amounts, so deposits of 40 and 60 show as 100. Below the sum, several
 * deposits get a link with their count, while a single one gets its date, since a group has no one
 * date to show.
 */
const Amount = ({ deposits, openListView }: AboutProps) => (
  <>
    <Text fontWeight="SemiBold" fontSize={themefonts.font24}>
      {CurrencyNumberFormat(
        deposits.reduce((sum, { tax_deductible_amount }) => sum + tax_deductible_amount, 0),
      )}
    </Text>
    {deposits.length > 1 ? (
      <DashedLink title={countOf(deposits.length, 'deposit')} width={85} onPress={openListView} />
    ) : (
      <Text fontSize={themefonts.font14} color={themeColor.silver}>
        {dateToFromNowDaily(deposits[0].txn_date)}
      </Text>
    )}
  </>
);

/** In a low window both stand side by side. */
const About = (props: AboutProps) => {
  // Height only changes the margins here: 16 and 20 in a tall window, 8 and 10 otherwise.
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const isSideways = useIsSideways();
  // A low window that is also sideways keeps the name above the amount; only a low upright one
  // puts them in a row.
  const isInLine = useIsLow() && !isSideways;
  return (
    <View style={isInLine && cardStyles.inLine}>
      <View
        style={
          isInLine ? cardStyles.startOfLine : [cardStyles.block, { marginTop: isTall ? 16 : 8 }]
        }
      >
        <Merchant {...props} isInLine={isInLine} />
      </View>
      <View style={[cardStyles.block, !isInLine && { marginTop: isTall ? 20 : 10 }]}>
        <Amount {...props} />
      </View>
    </View>
  );
};

/** One deposit, or all deposits of one merchant, with what can be decided about them. */
export const IncomeCard = memo(function IncomeCard(props: Props) {
  const { deposits, groupSize, allTogether, sealType, performSwipe, openListView } = props;
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  const isMultiple = deposits.length > 1;
  // With three deposits and no choice yet, this is true and `canSkip` below becomes false. Once
  // `allTogether` is set, the same card can be decided. A single deposit is never locked.
  const isLocked = isMultiple && !allTogether;
  // A deposit of the later pile has been put off already, so there it can only be accepted or
  // rejected.
  const canSkip = !isLocked && props.bucket !== BUCKET.LATER;
  const { skipLaterIncome } = SWIPE_ACTIONS;
  // Holds back the seal for putting off where that is not possible, such as a downward drag in the
  // later pile. The seals for accepting and rejecting do not depend on `canSkip`.
  const isSealShown = sealType && (canSkip || sealType !== skipLaterIncome);
  // Stays undefined while the group has no choice yet, so that GroupOptions marks neither option.
  // A single card from a larger group counts as 'oneAtATime' instead, whatever this holds.
  const chosenOfGroup = allTogether ? 'allTogether' : undefined;
  return (
    <View style={cardStyles.place}>
      {isMultiple ? (
        <>
          <View style={[cardFrame, cardStyles.behind, { top: 10, left: 10 }]} />
          <View style={[cardFrame, cardStyles.behind, { top: 5, left: 5 }]} />
        </>
      ) : null}
      <View style={[cardFrame, cardGlow, isTall && cardStyles.tallCard]}>
        {isSealShown ? <ActionSeal sealType={sealType} /> : null}
        <View style={cardStyles.tag}>
          <Text fontSize={themefonts.font12} fontWeight="SemiBold" style={cardStyles.tagText}>
            {isMultiple ? 'Grouped deposits' : 'Single Deposit'}
          </Text>
        </View>
        <CardHalves
          about={<About deposits={deposits} openListView={openListView} />}
          decision={
            <View style={cardStyles.rest}>
              {groupSize > 1 ? (
                <GroupOptions
                  chosen={isMultiple ? chosenOfGroup : 'oneAtATime'}
                  onOneAtATime={props.onOneAtATime}
                  onAllTogether={props.onAllTogether}
                  isAsking={props.isAskingForChoice}
                  onAsked={props.onAskedForChoice}
                />
              ) : null}
              <CardActions
                isMultiple={isMultiple}
                isLocked={isLocked}
                canSkip={canSkip}
                performSwipe={performSwipe}
              />
            </View>
          }
        />
      </View>
    </View>
  );
});

/**
 * The two frames behind are as wide as the card but start 5 and 10 further right, which is why
 * they stand out on that side. Only a tall window fixes the height of the card; elsewhere its
 * content decides.
 */
const cardStyles = StyleSheet.create({
  // Room for the frames behind, which stand out below and at the right.
  place: { paddingBottom: 10 },
  behind: { position: 'absolute', width: '100%', bottom: 0 },
  tallCard: { height: 450 },
  tag: {
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    // A shade darker than the frame, for the small letters on it.
    backgroundColor: '#7748F2',
  },
  tagText: { textTransform: 'uppercase', letterSpacing: 0.6 },
  block: { alignItems: 'center' },
  logo: { width: 32, height: 32, borderRadius: 16 },
  merchant: { marginTop: 8, lineHeight: 32 },
  inLine: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 8 },
  startOfLine: { flexShrink: 1, alignItems: 'flex-start' },
  merchantInLine: { lineHeight: 28 },
  rest: { flexGrow: 1, justifyContent: 'flex-end', marginTop: 8 },
});
