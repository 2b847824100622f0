/*
 * Presses link buttons in a small navigator with two screens and checks where they lead. The
 * container resolves a single path, which is enough to try a known path, an unknown one and a link
 * the caller follows later.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Touchable } from '@/kit/Buttons';
import { createPlainStack } from '@/kit/navigation/testing';
import { showNoticesWith } from '@/services/notices';
import { LinkButton } from '.';

const Stack = createPlainStack();
/**
 * Receives the link and does nothing with it, so the test decides when to follow it.
 */
const later = jest.fn();

/**
 * The known path is written once without and once with a leading slash; both have to lead to the
 * same screen.
 */
const Links = () => (
  <>
    <LinkButton Component={Touchable} accessibilityLabel="Export" to="EXPORT_DATA" />
    <LinkButton Component={Touchable} accessibilityLabel="Unknown" to="/NEWER_SCREEN" />
    <LinkButton
      Component={Touchable}
      accessibilityLabel="Later"
      to="/EXPORT_DATA"
      onPress={later}
    />
  </>
);

const open = () => {
  const container = createNavigationContainerRef();
  render(
    <NavigationContainer
      ref={container}
      linking={{
        enabled: false,
        prefixes: [],
        // For an unknown path `undefined` makes the link builder throw, which is the case
        // `LinkButton` turns into a notice.
        getStateFromPath: (path) =>
          path === '/EXPORT_DATA' ? { routes: [{ name: 'ExportData' }] } : undefined,
      }}
    >
      <Stack.Navigator>
        <Stack.Screen name="Links" component={Links} />
        <Stack.Screen name="ExportData">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    press: (name: string) => act(async () => fireEvent.press(screen.getByRole('link', { name }))),
    route: () => container.getCurrentRoute()?.name,
  };
};

test('a press follows the path, at once or when the caller says so', async () => {
  const { press, route } = open();
  await press('Later');
  expect(route()).toBe('Links');
  // Follows the link that the press handed to `onPress`.
  act(() => later.mock.lastCall[0].navigateToDeeplink());
  expect(route()).toBe('ExportData');
});

test('a path without a screen in this version leads nowhere and says why', async () => {
  const notices = jest.fn();
  const end = showNoticesWith(notices);
  const { press, route } = open();
  await press('Unknown');
  expect(route()).toBe('Links');
  expect(notices).toHaveBeenCalledTimes(1);
  // A failed link leaves the navigator usable, so the next one still works.
  await press('Export');
  expect(route()).toBe('ExportData');
  end();
});
