/*
 * Draws the round button over the expense list and the bottom sheet it opens, with one row for
 * linking an account and one for typing in an expense. Choosing a row logs the click, closes the
 * sheet and then opens the route. The parent decides whether the button is shown, while the sheet
 * has its own state, so hiding the button does not close an open sheet.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE } from '@/constants/classification';
import { CLICK_EVENT_TYPE, SCREENS } from '@/constants/events';
import { DynamicBottomSheet } from '@/kit/BottomSheet';
import { Touchable } from '@/kit/Buttons';
import { ListCard } from '@/kit/FormKit';
import { Icon } from '@/kit/Icon';
import { useFloatingButton } from '@/kit/Layers';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { CollapseAnimation } from './CollapseAnimation';

/**
 * With "as const" the routes stay literal names, which lets navigate check them by type.
 */
const ROWS = [
  {
    title: 'Add another account',
    icon: 'CHAIN_LINK',
    route: 'PlaidLink',
    shortDesc: 'ConnectMoreStatements',
  },
  {
    title: 'Add expense manually',
    icon: 'DOLLAR',
    route: 'velmor.ManualExpense.AddManualExpense',
    shortDesc: 'ManuallyAddExpense',
  },
] as const;

const screen = SCREENS.expenseTab;
/**
 * Goes along with either route, not just the manual form.
 */
const params = { source: MANUAL_EXPENSE_ADD_POSSIBLE_SOURCE.EXPENSE_TAB };

/** The button over the list, and the ways to more expenses that it offers. */
export const AddExpense = ({ isVisible }: { isVisible: boolean }) => {
  const navigation = useAppNavigation();
  const [isOpen, setIsOpen] = useState(false);
  // Gets the same flag as CollapseAnimation below; the two must agree on whether the button is
  // there.
  useFloatingButton(isVisible);

  const choose = ({ title, route, shortDesc }: (typeof ROWS)[number]) => {
    logClickEvent({
      short_desc: shortDesc,
      screen,
      type: CLICK_EVENT_TYPE.SECONDARY,
      text: title,
    });
    setIsOpen(false);
    // Waiting for the next frame keeps the closing of the sheet and the opening of the new screen
    // out of the same step.
    requestAnimationFrame(() => navigation.navigate(route, params));
  };

  return (
    <>
      <CollapseAnimation isVisible={isVisible} duration={100} style={addStyles.place}>
        <Touchable
          accessibilityLabel="Add expense"
          title="+"
          variant={CLICK_EVENT_TYPE.PRIMARY}
          logEvent={{ shortDesc: 'AddExpense', screen }}
          onPress={() => setIsOpen(true)}
          style={addStyles.button}
        >
          <Icon type="PLUS" color={themeColor.black} size="M" />
        </Touchable>
      </CollapseAnimation>
      <DynamicBottomSheet
        isVisible={isOpen}
        accessibilityLabel="Add expense"
        onClose={() => setIsOpen(false)}
      >
        {ROWS.map((row) => (
          <ListCard
            key={row.title}
            title={row.title}
            leftIcon={{ type: row.icon, color: themeColor.silver }}
            onPress={() => choose(row)}
          />
        ))}
      </DynamicBottomSheet>
    </>
  );
};

/**
 * The button takes up the lowest 72 units at the right, 16 of distance and 56 of height. It is
 * drawn before the rows, so zIndex is what keeps it above them.
 */
const addStyles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 16, zIndex: 1 },
  button: {
    width: 56,
    height: 56,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.velmorGreen,
  },
});
