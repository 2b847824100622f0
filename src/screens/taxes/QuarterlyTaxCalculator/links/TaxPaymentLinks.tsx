/*
 * Loads the payment pages for the selected year and lists them as link cards, the federal one
 * first and then one for each state in the reply. A change of the year in the store starts a new
 * query. A failed load empties the list, which brings up the error view with its Retry button in
 * place of the cards.
 */
import { FlatList, StyleSheet } from 'react-native';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import type { Reply } from '@/contract/endpoints';
import { useQuery } from '@/kit/hooks';
import { ErrorView } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { MARGIN_SIDE, VelmorScreen } from '@/kit/VelmorScreen';
import { getTaxPaymentInfo } from '@/services/api/taxEngine';
import { useSelector } from '@/store/useSelector';
import { type PaymentLink, TaxPaymentLinkView } from './TaxPaymentLinkView';

type TaxPaymentInfo = Reply<'GET /tax_engine/get_tax_payment_info/'>;

/**
 * A reply with an Oregon entry gives the rows "Federal taxes" and "Oregon state taxes"; without
 * state_urls only the federal row is left. The titles differ because state names are object keys,
 * and the list relies on that for its own keys.
 */
const toRows = ({ federal_url, state_urls }: TaxPaymentInfo): PaymentLink[] => [
  { title: 'Federal taxes', link: federal_url },
  ...Object.entries(state_urls ?? {}).map(([state, link]) => ({
    title: `${state} state taxes`,
    link,
  })),
];

/** The official pages on which to pay the taxes of the selected year. */
export const TaxPaymentLinks = () => {
  const appYear = useSelector((state) => state.appYear);
  // The year is a dependency because queryFn reads it.
  const { data, error, isLoading, reLoad } = useQuery(
    { queryFn: () => getTaxPaymentInfo(appYear) },
    [appYear],
  );
  // The loading overlay appears only while there is no data to show, so a later load does not
  // cover rows already there. While loading without an error, the empty list shows nothing below
  // its header.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Tax payment links"
      runsToLowerEdge
      screen="TaxPaymentLinks"
      overlayProps={{ overlayType: OVERLAY_TYPE.LOADING, isVisible: isLoading && !data }}
      containerStyle={listStyles.edgeToEdge}
    >
      <FlatList
        bounces={false}
        // After a failure, those of the year before would stay.
        data={data && !error ? toRows(data) : []}
        keyExtractor={({ title }) => title}
        renderItem={({ item }) => <TaxPaymentLinkView {...item} />}
        ListHeaderComponent={
          <Text>
            Based on your tax profile we have curated these official links to help you pay taxes and
            read more about them.
          </Text>
        }
        ListEmptyComponent={
          error ? (
            <ErrorView
              title="An Error Occurred"
              subTitle="The payment links could not be loaded. Please try again."
              buttonTitle="Retry"
              onButtonPress={reLoad}
            />
          ) : null
        }
        contentContainerStyle={listStyles.list}
      />
    </VelmorScreen>
  );
};

const listStyles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: 0 },
  list: { gap: 16, padding: MARGIN_SIDE },
});
