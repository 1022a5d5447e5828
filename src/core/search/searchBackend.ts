type Switches = Record<string, string | undefined>;

export type SearchBackendFlags = ReturnType<typeof searchBackendFlags>;

export type SearchBackendOptions = {
  query: string;
  /** Whether this screen can use the search service for the query. */
  supportsSql: boolean;
  /** These two can be switched apart from the others. */
  sqlIndex?: 'recipes' | 'creators';
};

function parseBool(text = ''): boolean | undefined {
  const word = text.trim().toLowerCase();
  if (['true', '1', 'yes', 'on'].includes(word)) return true;
  return ['false', '0', 'no', 'off'].includes(word) ? false : undefined;
}

export function searchBackendFlags(remote: Switches, build: Switches) {
  const read = (key: string) => parseBool(remote[key]) ?? parseBool(build[key]);
  const sqlEnabled = read('search_sql_enabled') ?? true;
  return {
    sqlEnabled,
    sqlRecipesEnabled: read('search_sql_recipes_enabled') ?? sqlEnabled,
    sqlCreatorsEnabled: read('search_sql_creators_enabled') ?? sqlEnabled,
    disableFirestoreFallback: read('search_disable_firestore_fallback') ?? false,
  };
}

export function searchBackendMode(
  { query, supportsSql, sqlIndex }: SearchBackendOptions,
  flags: SearchBackendFlags,
) {
  const { sqlEnabled, disableFirestoreFallback } = flags;
  const ofIndex = { recipes: flags.sqlRecipesEnabled, creators: flags.sqlCreatorsEnabled };
  const normalizedQuery = query.trim();
  const isSearchQueryActive = normalizedQuery !== '';
  const allowSql = supportsSql && (sqlIndex ? ofIndex[sqlIndex] : sqlEnabled);
  const useSqlForQuery = isSearchQueryActive && allowSql;
  return {
    normalizedQuery,
    isSearchQueryActive,
    allowSql,
    queryBackend: useSqlForQuery ? ('sql' as const) : ('none' as const),
    useSqlForQuery,
    noBackendForQuery: isSearchQueryActive && !allowSql,
    allowFirestoreFallbackBrowse: !disableFirestoreFallback,
    sqlEnabled,
    disableFirestoreFallback,
  };
}
