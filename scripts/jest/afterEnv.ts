import * as crashReporting from '@/platform/crashReporting';
import { noteReport, takeUninvitedReports } from '@/platform/crashReporting/testing';

// So does one in which the app reports a failure that the test did not ask for. A test that replaces
// the reporting looks at it itself.
crashReporting.onReport?.(noteReport);

// A test that logs an error or a warning fails: silence hides faults that a person would meet.
const complaints: string[] = [];
/** What the navigation warns of in development. */
const ACCEPTED = [
  // Screens hand each other callbacks.
  'Non-serializable values were found in the navigation state',
  // A flow and its first screen may share their name.
  'Found screens with the same name nested inside one another',
];
const note =
  (kind: string) =>
  (...args: unknown[]) => {
    if (ACCEPTED.some((text) => String(args[0]).startsWith(text))) return;
    complaints.push(`${kind}: ${args.map(String).join(' ').slice(0, 2000)}`);
  };

beforeEach(() => {
  complaints.length = 0;
  takeUninvitedReports();
  jest.spyOn(console, 'error').mockImplementation(note('error'));
  jest.spyOn(console, 'warn').mockImplementation(note('warn'));
});

afterEach(() => {
  const found = complaints.splice(0);
  const reports = takeUninvitedReports();
  if (found.length > 0) throw new Error(`The test logged:\n${found.join('\n')}`);
  if (reports.length > 0) {
    const lines = reports.map(({ name, error }) => `${name}: ${error}`);
    throw new Error(`The app reported failures:\n${lines.join('\n')}`);
  }
});
