import { selectRemoteConfigValues } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';

const OFF = ['false', '0', 'no', 'off'];

/** Whether a query goes to the search service, which remote configuration can switch off. */
export function useSearchBackendMode({ query }: { query: string }) {
  const { search_sql_enabled: setting = '' } = useAppSelector(selectRemoteConfigValues);
  const sqlEnabled = !OFF.includes(setting.trim().toLowerCase());
  const isSearchQueryActive = query.trim() !== '';
  return {
    isSearchQueryActive,
    useSqlForQuery: isSearchQueryActive && sqlEnabled,
    noBackendForQuery: isSearchQueryActive && !sqlEnabled,
  };
}
