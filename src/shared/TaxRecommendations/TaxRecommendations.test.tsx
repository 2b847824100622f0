/*
 * Checks the wording of the recommendations for each type and the behaviour of the preview on
 * screen. The wording tests call the text functions directly. The screen tests fill the real
 * store, mount the preview inside a navigator and follow presses through a mocked navigate. That
 * store is shared between them, so each one begins by dispatching the recommendations it needs.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RecommendationRecord } from '@/contract/records/recommendations';
import { createPlainStack } from '@/kit/navigation/testing';
import {
  recommendationRemoved,
  recommendationsReceived,
} from '@/services/transactions/recommendations';
import { store } from '@/store';
import { TaxRecommendationPreview } from './TaxRecommendationPreview';
import { bannerTexts, cardTexts } from './texts';
import type { TextSegment } from './types';

/**
 * A valid record without a type; the cases add that themselves. The value 312.5 is what appears as
 * $312.50 in the expected texts.
 */
const record = (fields: Partial<RecommendationRecord>): RecommendationRecord => ({
  id: 1,
  bucket: 'NORMAL',
  can_show: true,
  approx_value: 312.5,
  expense_category: 'Phone',
  ...fields,
});
/**
 * Drops the font weights, so the tests compare wording alone.
 */
const joined = (segments: TextSegment[]) => segments.map(({ text }) => text).join('');

// The recurring type appears twice to show that the merchant's name is preferred and the category,
// Phone, steps in when there is none. The last row has a type without wording of its own and gets
// the general sentence.
test.each([
  [{ type: 'missing_category' }, 'Save up to $312.50', 'by adding Phone expenses'],
  [
    { type: 'missing_recurring_expenses', merchant_name: 'Hostwell' },
    'Save additional $312.50',
    'by adding your missing Hostwell expenses',
  ],
  [
    { type: 'missing_recurring_expenses' },
    'Save additional $312.50',
    'by adding your missing Phone expenses',
  ],
  [
    { type: 'claim_more_deductions' },
    'Save up to $312.50',
    'by taking additional Phone deductions',
  ],
  [
    { type: 'claim_less_deductions', merchant_name: 'Hostwell' },
    'Is this correct?',
    'You deducted $312.50 in Hostwell expenses',
  ],
  [
    { type: 'credit_card_payment', mask: '4821' },
    'Save up to $312.50',
    'by linking your credit card ending with xxxx 4821',
  ],
  [{ type: 'guided_navigation' }, 'Save up to $312.50', 'by adding Phone expenses'],
])('%j reads "%s" %s', (fields, header, subheader) => {
  const banner = bannerTexts(record(fields));
  expect([joined(banner.header), joined(banner.subheader)]).toEqual([header, subheader]);
  // For the types with their own wording the large card repeats the banner's sentence. For
  // guided_navigation it shows the bare amount instead.
  const isKnown = fields.type !== 'guided_navigation';
  expect(joined(cardTexts(record(fields)).text)).toBe(isKnown ? subheader : '$312.50');
});

const Stack = createPlainStack();
const navigate = jest.fn();
/**
 * The amount arrives as a route parameter, because the navigator creates this component itself.
 * The navigator is needed for useRoute inside the preview.
 */
const Home = ({ route }: { route: { params: { amount: number } } }) => (
  <TaxRecommendationPreview navigation={{ navigate }} totalPossibleAmount={route.params.amount} />
);
const open = (amount: number) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} initialParams={{ amount }} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
const receive = (recommendations: RecommendationRecord[], blacklisted = 0) =>
  store.dispatch(
    recommendationsReceived({
      count: recommendations.length,
      recommendations,
      blacklisted_recommendations_count: blacklisted,
    }),
  );

test('a pressed card opens the recommendations there; a removed one leaves the preview', async () => {
  receive([record({}), record({ id: 2, expense_category: 'Taxi' })]);
  open(0);
  // Taxi is the second record, so its press must send the index 1 and not the id 2.
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: /Taxi/ })));
  expect(navigate).toHaveBeenCalledWith('RecommendationEngine', { firstItem: 1 });
  screen.getByText('1/2');
  // Removing the record with id 1 leaves one card, and the dots must follow from 1/2 to 1/1.
  act(() => void store.dispatch(recommendationRemoved(1, false, 'NORMAL')));
  screen.getByText('1/1');
});

// The rows follow the order of the decision: an amount to review wins even though two were
// removed, then the removed ones bring the note, and with neither the preview renders nothing.
test.each([
  [250, 2, /^Classify your expenses/],
  [0, 2, 'No new tax recommendations'],
  [0, 0, undefined],
])('without any, $%p to review and %p removed it says %p', async (amount, removed, text) => {
  receive([], removed);
  open(amount);
  if (!text) expect(screen.toJSON()).toBeNull();
  else screen.getByText(text);
  // Only the row with an amount goes on to press its card.
  if (amount === 0) return;
  await act(async () => void fireEvent.press(screen.getByRole('button')));
  expect(navigate).toHaveBeenCalledWith('PossibleCards');
});
