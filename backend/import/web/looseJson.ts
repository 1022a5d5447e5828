const MOST_DEPTH = 100;
const ESCAPES: Record<string, string> = { n: '\n', r: '\n', t: ' ', b: '', f: '' };
const GAP = /[\s,;]+|\/\/[^\n]*|\/\*[\s\S]*?(?:\*\/|$)/y;
const BARE = /[^\s,:[\]{}"']+/y;
/** A quotation mark ends a text only where the data can go on behind it. */
const BEHIND_TEXT =
  /\s{0,200}(?:$|[}\]]|:\s{0,200}(?:["'[{\d!,}-]|true|false|null|void|[\w$]{1,3}[,}])|,\s{0,200}(?:$|["'[\]{}\d,/-]|[\w$@]{1,50}\s?[:,\]])|\/[/*])|[ \r]{0,9}\n\s{0,200}"/y;

/**
 * The records and lists in a script, whatever stands around them. Pages write their data by hand or
 * with templates, so this forgives what JSON doesn't: line breaks and quotation marks inside texts,
 * commas too many or too few, comments, bare keys, a missing end.
 */
export function valuesIn(source: string): unknown[] {
  try {
    return [JSON.parse(source)];
  } catch {
    return readLoosely(source);
  }
}

function readLoosely(source: string): unknown[] {
  let at = 0;
  const values: unknown[] = [];
  const start = /\{\s{0,200}(?:["'/]|[\w$]{1,50}\s?:)|\[\s{0,200}(?:["{]|\d,")/g;
  for (let found = start.exec(source); found; found = start.exec(source)) {
    at = found.index;
    values.push(readValue(0));
    start.lastIndex = at;
  }
  return values;

  function take(pattern: RegExp): string | undefined {
    pattern.lastIndex = at;
    const found = pattern.exec(source)?.[0];
    at += found?.length ?? 0;
    return found;
  }

  /** Moves on to the next thing; false at the end of the record or list. */
  function hasMore(): boolean {
    while (take(GAP));
    if (at < source.length && !'}]'.includes(source.charAt(at))) return true;
    at++;
    return false;
  }

  function readValue(depth: number): unknown {
    const sign = source.charAt(at);
    if (sign === '"' || sign === "'") return readText(sign);
    const bare = take(BARE);
    if (bare) return /^-?\d/.test(bare) ? Number(bare) : undefined;
    at++;
    if (depth > MOST_DEPTH || (sign !== '[' && sign !== '{')) return undefined;
    if (sign === '[') {
      const list: unknown[] = [];
      while (hasMore()) list.push(readValue(depth + 1));
      return list;
    }
    const fields: [string, unknown][] = [];
    while (hasMore()) {
      const key = take(BARE) ?? readValue(depth + 1);
      if (!take(/\s*:\s*/y) || ',}'.includes(source.charAt(at))) continue;
      const value = readValue(depth + 1);
      if (typeof key === 'string') fields.push([key, value]);
    }
    return Object.fromEntries(fields);
  }

  function readText(quote: string): string {
    const from = ++at;
    for (; at < source.length; at++) {
      const sign = source[at];
      if (sign === '\\') at++;
      if (sign !== quote) continue;
      BEHIND_TEXT.lastIndex = at + 1;
      if (BEHIND_TEXT.test(source)) break;
    }
    return source
      .slice(from, at++)
      .replace(/\\(u[\da-f]{4}|x[\da-f]{2}|[\s\S])/gi, (_, code: string) =>
        code.length > 1
          ? String.fromCharCode(Number.parseInt(code.slice(1), 16))
          : (ESCAPES[code] ?? code),
      );
  }
}
