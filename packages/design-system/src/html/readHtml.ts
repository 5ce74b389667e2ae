import { decodeEntities } from './decodeEntities';

/** How a piece of text stands apart from those around it. */
interface HtmlLook {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  color?: string;
  /** Where a tap on it leads. */
  href?: string;
}

export type HtmlRun = HtmlLook & { text: string };

export interface HtmlBlock {
  runs: HtmlRun[];
  /** 1 to 6. */
  heading?: number;
  /** What stands in front of a list's entry. */
  marker?: string;
  /** How many lists the entry stands in. */
  depth: number;
  align?: 'left' | 'center' | 'right' | 'justify';
}

/** "<" begins a tag only before a letter, "/" or "!": texts also say "peso < 30 kg". */
const tags =
  /<!--[\s\S]*?(?:-->|$)|<(\/?)([a-z][a-z\d]*)\b((?:"[^"]*"|'[^']*'|[^"'<>])*)(?:>|$)|<[a-z/!?][^<>]*(?:>|$)/gi;
const unseen = /<(head|style|script|title)\b[\s\S]*?<\/\1\s*>/gi;
const blocks =
  /^(address|article|blockquote|body|dd|div|dl|dt|footer|h[1-6]|header|hr|html|li|main|ol|p|section|table|tr|ul)$/;
const withoutEnd = /^(br|col|hr|img|input|link|meta|wbr)$/;
/** What a link may open: nothing that runs in the app or reads from the phone. */
const addresses = /^(https?|mailto|tel):/i;
const colors = /^(#[\da-f]{3,8}|rgba?\([\d\s.,%]+\)|[a-z]+)$/i;

interface Element extends HtmlLook {
  tag: string;
  align?: HtmlBlock['align'];
  /** An ordered list's last number. */
  count?: number;
}

const attribute = (name: string, attributes: string): string | undefined => {
  const [, inDouble, inSingle, bare] =
    new RegExp(`(?:^|\\s)${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'>]+))`, 'i').exec(attributes) ?? [];
  return inDouble ?? inSingle ?? bare;
};

function readElement(tag: string, attributes: string): Element {
  const style = decodeEntities(attribute('style', attributes) ?? '');
  const rule = (name: string) =>
    new RegExp(`(?:^|;)\\s*${name}\\s*:\\s*([^;!]+)`, 'i').exec(style)?.[1]?.trim().toLowerCase();
  const color = rule('color') ?? (tag === 'font' ? attribute('color', attributes) : undefined);
  const align = rule('text-align') ?? attribute('align', attributes)?.toLowerCase();
  const href = decodeEntities((tag === 'a' && attribute('href', attributes)) || '').trim();
  const weight = rule('font-weight');
  return {
    tag,
    ...((/^(b|strong|th|h[1-6])$/.test(tag) || /^(bold|bolder|[6-9]00)$/.test(weight ?? '')) && {
      isBold: true,
    }),
    ...(/^(normal|[1-5]00)$/.test(weight ?? '') && { isBold: false }),
    ...((/^(i|em)$/.test(tag) || rule('font-style') === 'italic') && { isItalic: true }),
    ...((tag === 'u' || rule('text-decoration')?.includes('underline')) && { isUnderlined: true }),
    ...(color && colors.test(color) && !/^(inherit|initial|unset)$/.test(color) && { color }),
    ...(addresses.test(href) && { href }),
    ...(/^(left|center|right|justify)$/.test(align ?? '') && { align: align as HtmlBlock['align'] }),
  };
}

/** Takes a piece of HTML apart into its paragraphs, headings and list entries. */
export function readHtml(html: string): HtmlBlock[] {
  const read: HtmlBlock[] = [];
  const open: Element[] = [];
  let block: HtmlBlock | undefined;
  let marker: string | undefined;

  const endBlock = () => {
    block = undefined;
  };
  const add = (raw: string) => {
    const text = decodeEntities(raw.replace(/[ \t\r\n\f]+/g, ' '));
    const before = block?.runs.at(-1)?.text;
    // White space at the start of a line, or after other white space, isn't seen.
    const seen = before === undefined || /[ \n]$/.test(before) ? text.replace(/^ /, '') : text;
    if (!seen) return;
    if (!block) {
      const heading = open.findLast(({ tag }) => /^h[1-6]$/.test(tag));
      block = {
        runs: [],
        depth: open.filter(({ tag }) => /^[ou]l$/.test(tag)).length,
        ...(heading && { heading: Number(heading.tag[1]) }),
        ...(marker && { marker }),
        ...open.reduce((all, { align }) => (align ? { align } : all), {}),
      };
      marker = undefined;
      read.push(block);
    }
    const { tag: _tag, align: _align, count: _count, ...look } = Object.assign({}, ...open) as Element;
    block.runs.push({ text: seen, ...look });
  };

  const begin = (tag: string, attributes: string) => {
    if (tag === 'br') {
      const last = block?.runs.at(-1);
      if (last) last.text = `${last.text.trimEnd()}\n`;
      return;
    }
    if (blocks.test(tag)) endBlock();
    if (/^t[dh]$/.test(tag) && block) add(' · ');
    if (withoutEnd.test(tag)) return;
    if (tag === 'li') {
      const list = open.findLast(each => /^[ou]l$/.test(each.tag));
      if (list?.tag === 'ol') list.count = (list.count ?? 0) + 1;
      marker = list?.count ? `${list.count}.` : '•';
    }
    open.push(readElement(tag, attributes));
  };
  const end = (tag: string) => {
    if (blocks.test(tag)) endBlock();
    const index = open.findLastIndex(each => each.tag === tag);
    if (index >= 0) open.splice(index);
  };

  const source = html.replace(unseen, '');
  let position = 0;
  for (const match of source.matchAll(tags)) {
    add(source.slice(position, match.index));
    position = match.index + match[0].length;
    const [, slash, name, attributes = ''] = match;
    if (name && slash) end(name.toLowerCase());
    else if (name) begin(name.toLowerCase(), attributes);
  }
  add(source.slice(position));

  for (const { runs } of read) {
    const last = runs.at(-1);
    if (last) last.text = last.text.trimEnd();
  }
  return read.filter(({ runs }) => runs.some(({ text }) => text));
}
