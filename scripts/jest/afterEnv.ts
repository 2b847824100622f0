// A test that logs an error or a warning fails: silence hides faults that a person would meet.
const complaints: string[] = [];
const note =
  (kind: string) =>
  (...args: unknown[]) => {
    complaints.push(`${kind}: ${args.map(String).join(' ').slice(0, 2000)}`);
  };

beforeEach(() => {
  complaints.length = 0;
  jest.spyOn(console, 'error').mockImplementation(note('error'));
  jest.spyOn(console, 'warn').mockImplementation(note('warn'));
});

afterEach(() => {
  const found = complaints.splice(0);
  if (found.length > 0) throw new Error(`The test logged:\n${found.join('\n')}`);
});
