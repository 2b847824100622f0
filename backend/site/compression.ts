import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { Context, MiddlewareHandler } from 'hono';

const brotli = promisify(brotliCompress);
const SMALLEST = 1024;

const compressors = {
  br: (data: Buffer) => brotli(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
};

export const compress = (encoding: keyof typeof compressors, data: Buffer) =>
  compressors[encoding](data);

/** How an answer of this type and size is to be compressed, if at all. */
export const encodingFor = (c: Context, type: string, size: number) => {
  if (size < SMALLEST || !/^text\/|javascript|json|svg|wasm|font\/ttf/.test(type)) return undefined;
  const accepted = c.req.header('accept-encoding') ?? '';
  return (['br', 'gzip'] as const).find((name) => accepted.includes(name));
};

/** Compresses whatever was not sent compressed already. */
export const compressAnswers: MiddlewareHandler = async (c, next) => {
  await next();
  const { body, headers, status } = c.res;
  const type = headers.get('content-type') ?? '';
  if (!body || headers.has('content-encoding') || !encodingFor(c, type, SMALLEST)) return;
  const data = Buffer.from(await c.res.arrayBuffer());
  const encoding = encodingFor(c, type, data.length);
  const changed = new Headers(headers);
  changed.delete('content-length');
  changed.append('vary', 'accept-encoding');
  if (encoding) changed.set('content-encoding', encoding);
  const sent = encoding ? await compress(encoding, data) : data;
  // Without this, the framework keeps headers of the answer that is replaced.
  c.res = undefined;
  c.res = new Response(new Uint8Array(sent), { status, headers: changed });
};
