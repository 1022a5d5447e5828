/** How long a folder may take to arrive for the first time. */
export const FOLDER_SUBSCRIPTION_TIMEOUT_MS = 15_000;
/** How long it may take from accepting a folder's link until the folder is there. */
export const INVITE_PROCESSING_TIMEOUT_MS = 20_000;

export const InviteUIState = {
  None: 'None',
  Fetching: 'Fetching',
  ShowingSheet: 'ShowingSheet',
  Processing: 'Processing',
  Error: 'Error',
  Completed: 'Completed',
} as const;
export type InviteUIState = (typeof InviteUIState)[keyof typeof InviteUIState];

export function getInviteUIState(flow: {
  hasToken: boolean;
  isFetchingInfo: boolean;
  isProcessing: boolean;
  hasError: boolean;
  hasInviteData: boolean;
  hasResourceLoaded: boolean;
}): InviteUIState {
  if (!flow.hasToken) return InviteUIState.None;
  if (flow.isFetchingInfo) return InviteUIState.Fetching;
  if (flow.isProcessing) return InviteUIState.Processing;
  if (flow.hasError) return InviteUIState.Error;
  if (flow.hasInviteData) return InviteUIState.ShowingSheet;
  return flow.hasResourceLoaded ? InviteUIState.Completed : InviteUIState.Fetching;
}
