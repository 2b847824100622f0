/*
 * Runs the business deduction step with the app's store and a started session, inside a navigator
 * of two screens. It follows the total from $0 to the loaded figure, presses the first category
 * and checks the params that arrive at DeductionSummary, and at last presses Continue.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createPlainStack } from '@/kit/navigation/testing';
import type { AppNavigation } from '@/kit/navigation/types';
import { startSession } from '@/services/testing';
import { store } from '@/store';
import { CommonBusinessDeduction } from './CommonBusinessDeduction';

const Stack = createPlainStack();
/**
 * Records the route params whenever Flow renders, which is how the test sees where a press led.
 * Both mocks belong to the module, so a second test would find these calls counted in unless they
 * are cleared.
 */
const opened = jest.fn();
const onContinue = jest.fn();

const Step = ({ navigation }: { navigation: AppNavigation }) => (
  <CommonBusinessDeduction navigation={navigation} isQtcFlow={false} onContinue={onContinue} />
);
/**
 * Renders nothing, as only the params matter here and not the screens that would use them.
 */
const Flow = ({ route }: { route: { params: unknown } }) => {
  opened(route.params);
  return null;
};

test('the business deductions are listed with their total; a category leads to its expenses', async () => {
  const { settled, sent } = await startSession({ scenario: 'returning' });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Step" component={Step} />
          <Stack.Screen name="DeductionSummary" component={Flow} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  screen.getByText('$0');
  await act(settled);
  // Exactly one: opening the step must not ask for the summary twice.
  expect(sent.filter(({ url }) => url.includes('deduction_summary'))).toHaveLength(1);

  // The expected figures are read from the store and not written out, so the test holds for
  // whatever amounts the scenario brings.
  const { appYear, transactionsData } = store.getState();
  const { business_deductions, sch_c_category_wise_data } = transactionsData.itemizedData[appYear];
  screen.getByText(`$${Math.round(business_deductions ?? 0).toLocaleString('en-US')}`);
  // The scenario must hold at least one category, or this destructuring throws.
  const [{ category_display_name }] = sch_c_category_wise_data;
  // The box contains the amount besides the name, so a pattern matches the name as a part of the
  // label.
  fireEvent.press(screen.getByRole('button', { name: new RegExp(category_display_name) }));
  expect(opened).toHaveBeenCalledWith({
    screen: 'CategoryDeduction',
    params: {
      selectedCategoryInfo: expect.objectContaining({
        category_display_name,
        deductionType: 'sch_c_category_wise_data',
      }),
      isStandard: false,
      charityCap: null,
    },
  });
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Continue' })));
  expect(onContinue).toHaveBeenCalledTimes(1);
});
