export function getUserInitials(name: string | null | undefined, count = 2): string {
  const letters = name?.trim() ?? '';
  if (letters === '') return '??';
  return letters.slice(0, count > 0 ? count : 2).toUpperCase();
}
