/** Minutes and seconds, as players show them: 75.4 is "1:15". */
export const getPlayerTime = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}`;
