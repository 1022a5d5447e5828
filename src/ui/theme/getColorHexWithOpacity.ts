/** "#RRGGBB" with the given opacity as its alpha channel; any other form of colour comes back as it is. */
export function getColorHexWithOpacity(color: string, opacity: number): string {
  const rgb = color.slice(0, 7);
  if (!/^#[0-9a-f]{6}$/i.test(rgb)) return color;
  const alpha = Math.round(Math.min(1, Math.max(0, opacity)) * 255);
  return rgb + alpha.toString(16).padStart(2, '0');
}
