/** For whenever another page has come to the top. A phone's screen reader notices by itself. */
export function onPageChange(): void {}
