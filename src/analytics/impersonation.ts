let active = false;

/** On while a super administrator acts as another user: nothing they do counts as that user's. */
export function setImpersonationActive(on: boolean): void {
  active = on;
}

export function isImpersonationActive(): boolean {
  return active;
}
