const counted = (count: number, one: string, many: string) =>
  `${count} ${count === 1 ? one : many}`;

/** A number of minutes, as cooks say it: "45 mins", "1:05 hrs". */
export function getTimeText(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  if (hours === 0) return counted(rest, 'min', 'mins');
  if (rest === 0) return counted(hours, 'hr', 'hrs');
  return `${hours}:${String(rest).padStart(2, '0')} hrs`;
}
