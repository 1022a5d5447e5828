/** A slice across a salmon, which no emoji shows. */
const fishSteak = `<svg width="24" height="24" viewBox="0 0 96 96">
  <defs>
    <linearGradient id="skin" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#B9C4CE"/><stop offset="1" stop-color="#66747F"/></linearGradient>
    <radialGradient id="flesh" cx=".38" cy=".3" r=".85"><stop offset="0" stop-color="#FFB08A"/><stop offset=".6" stop-color="#FB8159"/><stop offset="1" stop-color="#E4603C"/></radialGradient>
  </defs>
  <path d="M48 6C74 6 92 25 91 48C90 68 82 89 71 90C61 91 62 74 57 65C52 57 44 57 39 65C34 74 35 91 25 90C14 89 6 68 5 48C4 25 22 6 48 6Z" fill="url(#skin)"/>
  <path d="M48 12C70 12 86 28 85 48C84 65 77 83 71 84C67 84 68 71 62 62C55 52 41 52 34 62C28 71 29 84 25 84C19 83 12 65 11 48C10 28 26 12 48 12Z" fill="url(#flesh)"/>
  <g fill="none" stroke="#FFE3D3" stroke-width="3.4" stroke-linecap="round">
    <path d="M42 18C27 20 18 32 18 46"/><path d="M42 28C33 30 27 38 27 48"/><path d="M25 56C21 61 20 67 21 72"/>
    <path d="M54 18C69 20 78 32 78 46"/><path d="M54 28C63 30 69 38 69 48"/><path d="M71 56C75 61 76 67 75 72"/>
  </g>
  <circle cx="48" cy="43" r="6.5" fill="#FFF4EC" stroke="#E7B79F" stroke-width="2"/>
</svg>`;

/** `picture` draws an emoji by its code. */
export function dietPictures(picture) {
  const small = (html) => ({ width: 24, height: 24, scale: 4, html });
  const food = (code) => small(picture(code, 'width:24px;height:24px'));
  return {
    'foodChickenDrumColored.webp': food('1f357'),
    'foodCarrotColored.webp': food('1f955'),
    'foodBroccoliColored.webp': food('1f966'),
    'foodOlivesColored.webp': food('1fad2'),
    'foodAvocadoColored.webp': food('1f951'),
    'foodFishSteakColored.webp': small(fishSteak),
    'questionmark_Icon.webp': food('2753'),
  };
}
