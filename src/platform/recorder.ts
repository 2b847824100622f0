/** What the local adapters of outside services were given, in order, so that it can be read back. */
export type RecordedCall = { service: string; operation: string; args: unknown[] };

const LIMIT = 2000;
const calls: RecordedCall[] = [];

export const record = (service: string, operation: string, ...args: unknown[]) => {
  calls.push({ service, operation, args });
  if (calls.length > LIMIT) calls.splice(0, calls.length - LIMIT);
};

export const recordedCalls = (service?: string): RecordedCall[] =>
  service ? calls.filter((call) => call.service === service) : [...calls];

export const forgetRecordedCalls = () => {
  calls.length = 0;
};
