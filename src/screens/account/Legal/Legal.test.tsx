/*
 * Checks that going back from a legal text leads to where the user came from, both during the
 * sign-up, which the levels machine steers, and from a menu.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderLevels } from '@/flows/levels/testing';
import { PrivacyPolicyFC } from './PrivacyPolicy';
import { TOSFC } from './TermsOfService';

const others = ['Login', 'LinkLater', 'EnterEmail'];
const screens = { PrivacyPolicy: PrivacyPolicyFC, TOS: TOSFC };
const back = async () => act(async () => void fireEvent.press(screen.getByLabelText('Back')));

test('who reads the small print while signing up goes on signing up', async () => {
  const { send, routes } = renderLevels({
    start: 'Login',
    screens,
    others,
  });
  await send('GO_TO_TOS', { screen: 'LoginComp' });
  expect(screen.getByRole('header', { name: 'Terms Of Service' })).toBeVisible();
  await back();
  expect(routes()).toEqual(['Login']);
  // Works only if the machine itself went back to Login; closing just the screen would leave it
  // behind.
  await send('LOGIN_VIA_EMAIL');
  expect(routes()).toEqual(['Login', 'EnterEmail']);
});

test('opened from a menu, back returns to the menu', async () => {
  const { container, routes } = renderLevels({ start: 'LinkLater', screens, others });
  act(() => container.navigate('PrivacyPolicy'));
  // The query folds line breaks into single blanks, so this matches the heading with its text, not
  // the entry in the contents.
  expect(screen.getByText(/9\. Links to other websites The app links/)).toBeVisible();
  await back();
  expect(routes()).toEqual(['LinkLater']);
});
