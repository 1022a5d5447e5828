/** From the members of a set of answers to the texts by which the document keeps them. */
export type LookupTable<Member extends string> = Readonly<Record<Member, string>>;

/** `TwentyFourOrLess` is kept as `twentyFourOrLess`, `TV` as `tv`. */
export function lookupTableOf<Member extends string>(
  members: Record<string, Member>,
): LookupTable<Member> {
  const storedForm = (name: string) =>
    name === name.toUpperCase() ? name.toLowerCase() : name.charAt(0).toLowerCase() + name.slice(1);
  const entries = Object.values(members).map((member) => [member, storedForm(member)]);
  return Object.fromEntries(entries);
}

export function getRecordKey<Member extends string>(
  stored: unknown,
  table: LookupTable<Member>,
): Member | undefined {
  return (Object.keys(table) as Member[]).find((member) => table[member] === stored);
}

/** Elements that the table doesn't know are left out, and so is all of what is no list. */
export const getRecordKeysFromJsonArray = <Member extends string>(
  stored: unknown,
  table: LookupTable<Member>,
): Member[] =>
  Array.isArray(stored) ? stored.flatMap((item) => getRecordKey(item, table) ?? []) : [];
