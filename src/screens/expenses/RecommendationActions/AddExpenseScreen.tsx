/*
 * Shows one recommendation about missing expenses and offers to connect another account. The
 * recommendation is settled once at the top; its type picks the circle, its texts fill the page,
 * and its category or merchant names the analytics event. The main button logs that event and then
 * opens the bank linking route, while the menu in the corner receives the id and `onDone` for a
 * removal.
 */
import { StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { RECOMMENDATION_TYPES } from '@/shared/TaxRecommendations';
import { ActionPicture } from './components/ActionPicture';
import { RemovalMenu } from './components/RemovalMenu';
import { findRecommendation } from './data/findRecommendation';
import { useOpenedWith } from './hooks/useOpenedWith';

/**
 * Any other type, or none, gives undefined, and `ActionPicture` then draws the picture without a
 * circle.
 */
const circleOf = (type?: string) => {
  if (type === RECOMMENDATION_TYPES.MISSING_CATEGORY) return assetIndex.CircleBlue;
  if (type === RECOMMENDATION_TYPES.MISSING_RECURRING_EXPENSES) return assetIndex.CircleYellow;
  return undefined;
};

/**
 * The category wins over the merchant: 'Travel' gives "Travel_missing_category". Without a
 * category, a merchant 'Acme' gives "Acme_recurring_expenses".
 */
const subjectOf = ({ expense_category, merchant_name = '' }: RecommendationRecord) =>
  expense_category ? `${expense_category}_missing_category` : `${merchant_name}_recurring_expenses`;

/** Expenses seem to be missing: another account may have paid for them. */
export const AddExpenseScreen = ({ navigation, route }: ScreenProps<'AddExpenseScreen'>) => {
  const { id, onDone, recommendation: given } = route.params;
  // A recommendation handed over in the params comes first; the lookup by id runs only when there
  // is none.
  const recommendation = useOpenedWith(() => given ?? findRecommendation(id));
  // Placed after the hook, so that the hook runs on every render.
  if (!recommendation) return null;
  const { type, illustration_url, screen_content: texts = {} } = recommendation;
  const connect = () => {
    logClickEvent({
      short_desc: subjectOf(recommendation),
      text: 'Connect statement',
      type: CLICK_EVENT_TYPE.PRIMARY,
      screen: 'tax_recommendations',
    });
    navigation.navigate('PlaidLink');
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      rightCta={<RemovalMenu id={id} onDone={onDone} />}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Connect statements"
      primaryButtonOnPress={connect}
    >
      <ActionPicture
        Circle={circleOf(type)}
        url={illustration_url}
        size={{ width: 160, height: 140 }}
      />
      <Text type="L" fontWeight="SemiBold" accessibilityRole="header" style={styles.title}>
        {texts.header}
      </Text>
      <Text>{`${texts.p1 ?? ''}\n\n${texts.p2 ?? ''}`}</Text>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({ title: { marginTop: 16, marginBottom: 20 } });
