const isRecord = (data: unknown): data is object =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

/** Gateways and networks with a sign-in page answer in the backend's place, even with status 200. */
const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

const isId = (data: unknown) => Number.isSafeInteger(data);
const isRecordWithId = (data: unknown) => isRecord(data) && 'id' in data && isId(data.id);

const FITS = {
  unknown: (data: unknown) => !isPage(data),
  nothing: (data: unknown) => !isPage(data),
  text: (data: unknown) => typeof data === 'string' && !isPage(data),
  list: (data: unknown) => Array.isArray(data),
  record: isRecord,
  'record with id': isRecordWithId,
  /** An id, or the record that it belongs to. */
  id: (data: unknown) => isId(data) || isRecordWithId(data),
};

export type Shape = keyof typeof FITS;

export const hasShape = (data: unknown, shape: Shape): boolean => FITS[shape](data);
