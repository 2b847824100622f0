import { act, fireEvent, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { openScreen } from '@/app/testing';
import { assetIndex } from '@/assets/images';
import { recordedCalls } from '@/platform/recorder';

const reportsOfEnd = () =>
  recordedCalls().filter((call) => JSON.stringify(call).includes('SawRoadAheadJourney')).length;

test('the road shows what is due, explains the quarterly taxes and notes once that its end was seen', async () => {
  const { press, routes } = await openScreen('MyTaxJourney');
  screen.getByText('Q2 (Deadline: Jun 15, 2026)');
  screen.getByText('(Deadline: Apr 15, 2027)');
  expect(screen.queryByText(/^Q1/)).toBeNull();

  await press('About: Calculate quarterly taxes');
  screen.getByText(/the IRS requires you to pay taxes quarterly/);

  const view = screen.UNSAFE_getByType(ScrollView);
  const end = screen.UNSAFE_getByType(assetIndex.RoadAheadJourneyEnd);
  const scrollTo = (y: number) =>
    act(() => void fireEvent.scroll(view, { nativeEvent: { contentOffset: { y } } }));
  const layout = (height: number, y: number) => ({ nativeEvent: { layout: { height, y } } });
  fireEvent(view, 'layout', layout(700, 0));
  fireEvent(end, 'layout', layout(80, 1300));
  scrollTo(500);
  expect(reportsOfEnd()).toBe(0);
  scrollTo(650);
  const first = reportsOfEnd();
  expect(first).toBeGreaterThan(0);
  scrollTo(0);
  scrollTo(650);
  expect(reportsOfEnd()).toBe(first);

  await press('Back');
  expect(routes()).toEqual(['tabBarScreens']);
});
