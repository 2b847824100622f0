const isRecord = (data: unknown): data is object =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

/** Gateways and networks with a sign-in page answer in the backend's place, even with status 200. */
const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

const isId = (data: unknown) => Number.isSafeInteger(data);
const isRecordWithId = (data: unknown) => isRecord(data) && 'id' in data && isId(data.id);

const FITS = {
  text: (data: unknown) => typeof data === 'string' && !isPage(data),
  list: (data: unknown) => Array.isArray(data),
  record: isRecord,
  'record with id': isRecordWithId,
  /** An id, or the record that it belongs to. */
  id: (data: unknown) => isId(data) || isRecordWithId(data),
};

type Content = keyof typeof FITS;
/** Where the content may be missing, the status says enough, and anything else counts as nothing. */
export type Shape = Content | `${Content} or nothing` | 'nothing' | 'unknown';

const isContent = (shape: Shape): shape is Content => Object.hasOwn(FITS, shape);

export const hasShape = (data: unknown, shape: Shape): boolean =>
  isContent(shape) ? FITS[shape](data) : !isPage(data);

const OR_NOTHING = / or nothing$/;

/** Leaves out what stands where the content may be missing. */
export const withoutOther = (data: unknown, shape: Shape): unknown => {
  const content = shape.replace(OR_NOTHING, '') as Shape;
  return hasShape(data, shape) && !hasShape(data, content) ? undefined : data;
};
