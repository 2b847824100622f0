/*
 * Walks the flow from its first screen: going back changes nothing, Next moves on and sets a
 * stored flag, and Continue changes the restart time.
 */
import { screen } from '@testing-library/react-native';
import { openScreen } from '@/app/testing';
import { getState } from '@/store/storeRef';

test('the invitation names the next deadline, and is left only by going on', async () => {
  const { press, pressBack, route } = await openScreen('QTCReengagement');
  screen.getByText(/Jun 15/);
  await pressBack();
  expect(route()?.name).toBe('QTCReengagementIntro');
  await press('Next');
  expect(route()?.name).toBe('QTCReengagementQuestions');
  expect(getState().persistedUserData.isQtcReengagementPopupShown).toBe(true);

  // Read just before the press, so the comparison shows that Continue itself changed the value.
  const { lastRestartedMachineTime } = getState();
  await press('Continue');
  expect(getState().lastRestartedMachineTime).not.toBe(lastRestartedMachineTime);
});
