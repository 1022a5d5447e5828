import type * as phone from './updates';

/** A browser fetches the newest app with every page. */
export const updateChannel: typeof phone.updateChannel = undefined;
export const updateId: typeof phone.updateId = undefined;
export const runtimeVersion: typeof phone.runtimeVersion = undefined;

export const isUpdateAvailable: typeof phone.isUpdateAvailable = async () => false;
export const fetchUpdate: typeof phone.fetchUpdate = async () => {};
export const restartWithUpdate: typeof phone.restartWithUpdate = async () => location.reload();
