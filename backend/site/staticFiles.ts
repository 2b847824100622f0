/*
 * Answers requests for the files of one folder with type, tag and cache rules. A path is first
 * decoded and checked against the folder, then a matching tag ends the request with 304. After
 * that the file goes out compressed, in part or whole. Ranges are looked at only for files that
 * are sent uncompressed.
 */
import { readFile, stat } from 'node:fs/promises';
import { join, normalize, resolve, sep } from 'node:path';
import type { Context } from 'hono';
import { getMimeType } from 'hono/utils/mime';
import { compress, encodingFor } from './compression';

/** Names that carry a hash of their content never change. */
const isHashed = (path: string) => /[.-][0-9a-f]{20,}\./.test(path);

/** Serves files of one folder; null where there is none. Compressed texts are kept in memory. */
export const createStaticFiles = (folder: string) => {
  const root = resolve(folder);
  const compressed = new Map<string, Promise<Buffer>>();

  return async (c: Context, path: string): Promise<Response | null> => {
    let decoded: string;
    try {
      // Throws on a broken percent sequence such as "%E0%A4%A", which then counts as no file.
      decoded = decodeURIComponent(path);
    } catch {
      return null;
    }
    const file = join(root, normalize(decoded));
    // The separator matters: with root "/srv/app", the path "/srv/app-old/x" would pass a bare
    // prefix check.
    if (decoded.includes('\0') || !file.startsWith(root + sep)) return null;
    const info = await stat(file).catch(() => null);
    if (!info?.isFile()) return null;

    const type = getMimeType(file) ?? 'application/octet-stream';
    // Size and time of change in base 36, so 1296 bytes begin the tag with "100".
    const tag = `"${info.size.toString(36)}-${Math.floor(info.mtimeMs).toString(36)}"`;
    c.header('content-type', type);
    c.header('etag', tag);
    c.header('cache-control', isHashed(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (c.req.header('if-none-match') === tag) return c.body(null, 304);

    const encoding = encodingFor(c, type, info.size);
    if (encoding) {
      const key = `${encoding} ${file} ${tag}`;
      // The promise is stored, not its result, so requests that come together share one
      // compression. The tag in the key gives a changed file a new entry.
      if (!compressed.has(key))
        compressed.set(
          key,
          readFile(file).then((data) => compress(encoding, data)),
        );
      c.header('content-encoding', encoding);
      c.header('vary', 'accept-encoding');
      return c.body(new Uint8Array(await compressed.get(key)!));
    }
    const data = await readFile(file);
    const range = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('range') ?? '');
    c.header('accept-ranges', 'bytes');
    if (range && Number(range[1]) < data.length) {
      const from = Number(range[1]);
      // Both ends are included: "bytes=0-99" sends 100 bytes, and an end beyond the file is cut to
      // its last byte.
      const to = Math.min(range[2] ? Number(range[2]) : data.length - 1, data.length - 1);
      c.header('content-range', `bytes ${from}-${to}/${data.length}`);
      return c.body(new Uint8Array(data.subarray(from, to + 1)), 206);
    }
    return c.body(new Uint8Array(data));
  };
};
