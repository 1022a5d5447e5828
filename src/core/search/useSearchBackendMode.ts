import { selectRemoteConfigValues } from '#/core/store/remoteConfigSlice';
import { useAppSelector } from '#/core/store/store';
import { settings } from '#/platform/settings';

import { type SearchBackendOptions, searchBackendFlags, searchBackendMode } from './searchBackend';

export const useSearchBackendFlags = () =>
  searchBackendFlags(useAppSelector(selectRemoteConfigValues), settings.searchSwitches);

/** Whether a query goes to the search service, which the configuration can switch off. */
export const useSearchBackendMode = (options: SearchBackendOptions) =>
  searchBackendMode(options, useSearchBackendFlags());
