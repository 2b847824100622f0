import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';

// As the local backend sends them.
const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

const sizeOf = (parts) => parts.reduce((sum, { length }) => sum + length, 0);

/** Bytes of a browser build's scripts: those that its page starts with, the same as sent, and all. */
export const scriptSizes = (build) => {
  const folder = join(build, '_expo', 'static', 'js', 'web');
  const page = readFileSync(join(build, 'index.html'), 'utf8');
  const names = readdirSync(folder);
  const read = (name) => readFileSync(join(folder, name));
  const first = names.filter((name) => page.includes(name)).map(read);
  return {
    start: sizeOf(first),
    sent: sizeOf(first.map((code) => brotliCompressSync(code, quality))),
    all: sizeOf(names.map(read)),
  };
};
