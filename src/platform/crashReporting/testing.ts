import type { Report } from './listeners';

const uninvited: Report[] = [];
const expected = new Set<string>();

export const noteReport = (report: Report) => {
  if (!expected.has(report.name)) uninvited.push(report);
};

export const takeUninvitedReports = () => {
  expected.clear();
  return uninvited.splice(0);
};

/** In this test the app may report failures of these names; any other fails the test. */
export const expectReports = (...names: string[]) => {
  for (const name of names) expected.add(name);
};
