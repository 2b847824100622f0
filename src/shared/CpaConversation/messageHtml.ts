/** A piece of running text; with an address it is a link. */
export type TextPart = { text: string; href?: string };
/** A paragraph, or an entry of a list with its bullet or number. */
export type TextBlock = { marker?: string; parts: TextPart[] };

const TOKEN = /<!--[\s\S]*?-->|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^"'>])*)>/gi;
const HREF = /(?:^|\s)href\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/i;
const ENDS_BLOCK = /^(?:p|div|h[1-6]|li|ul|ol|tr)$/;

const ENTITIES = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', '\u00a0'],
  ['rsquo', '’'],
  ['lsquo', '‘'],
  ['rdquo', '”'],
  ['ldquo', '“'],
  ['ndash', '–'],
  ['mdash', '—'],
  ['hellip', '…'],
  ['bull', '•'],
]);
const LAST_LETTER = 0x10ffff;

const decode = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|([a-z]+));/gi, (entity, decimal, hex, name) => {
    if (name) return ENTITIES.get(name.toLowerCase()) ?? entity;
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= LAST_LETTER ? String.fromCodePoint(code) : entity;
  });

/** Only pages: any other address could run something. */
const pageOf = (attributes: string) => {
  const found = HREF.exec(attributes);
  const address = decode(found?.[1] ?? found?.[2] ?? found?.[3] ?? '').trim();
  return /^https?:\/\//i.test(address) ? address : undefined;
};

const withoutOuterBlanks = ({ marker, parts }: TextBlock): TextBlock => {
  const [first] = parts;
  if (first) first.text = first.text.trimStart();
  const last = parts.at(-1);
  if (last) last.text = last.text.trimEnd();
  return { ...(marker && { marker }), parts: parts.filter(({ text }) => text !== '') };
};

/**
 * What a message may hold: paragraphs, line breaks, lists and links to pages. Of all other tags only
 * the text stays, so that nothing in a message can act.
 */
export const readMessageHtml = (html: string): TextBlock[] => {
  const blocks: TextBlock[] = [{ parts: [] }];
  /** Of each open list the number of its next entry; none for bullets. */
  const lists: { next?: number }[] = [];
  let href: string | undefined;

  const add = (text: string) => {
    const { parts } = blocks[blocks.length - 1];
    // Blanks before the first word are no text of their own.
    if (text && (parts.length > 0 || text.trim())) parts.push({ text, ...(href && { href }) });
  };
  const begin = (marker?: string) => blocks.push({ ...(marker && { marker }), parts: [] });
  const nextMarker = () => {
    const list = lists.at(-1);
    return list?.next ? `${list.next++}.` : '•';
  };
  const readTag = (tag: string, isEnd: boolean, attributes: string) => {
    if (tag === 'br') add('\n');
    else if (tag === 'a') href = isEnd ? undefined : pageOf(attributes);
    else if (ENDS_BLOCK.test(tag)) {
      if (tag === 'ul' || tag === 'ol') {
        if (isEnd) lists.pop();
        else lists.push(tag === 'ol' ? { next: 1 } : {});
      }
      // A paragraph right at the start of an entry belongs to it.
      const isStillEmpty = blocks.at(-1)?.marker && !blocks.at(-1)?.parts.length;
      if (tag === 'li' && !isEnd) begin(nextMarker());
      else if (!isStillEmpty) begin();
    }
  };

  let end = 0;
  for (const match of html.matchAll(TOKEN)) {
    const [token, slash, tag, attributes] = match;
    add(decode(html.slice(end, match.index).replace(/\s+/g, ' ')));
    end = match.index + token.length;
    if (tag) readTag(tag.toLowerCase(), slash === '/', attributes);
  }
  add(decode(html.slice(end).replace(/\s+/g, ' ')));
  return blocks.map(withoutOuterBlanks).filter(({ parts }) => parts.length > 0);
};
