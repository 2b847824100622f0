import type { Report } from './listeners';

const uninvited: Report[] = [];
const expected = new Set<string>();
let isAnyAllowed = false;

export const noteReport = (report: Report) => {
  if (!isAnyAllowed && !expected.has(report.name)) uninvited.push(report);
};

export const takeUninvitedReports = () => {
  expected.clear();
  isAnyAllowed = false;
  return uninvited.splice(0);
};

/** In this test the app may report failures of these names; any other fails the test. */
export const expectReports = (...names: string[]) => {
  for (const name of names) expected.add(name);
};

/** For a test without a backend, in which every load fails and none is its subject. */
export const allowReports = () => {
  isAnyAllowed = true;
};
