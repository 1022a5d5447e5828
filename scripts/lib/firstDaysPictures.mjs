// The pictures of a person's first days in the app.

/** Cut from layers of paper: a disc, and on it a shape that throws a shadow. */
const paper = (shape) => ({
  width: 48,
  height: 48,
  scale: 4,
  html: `<svg viewBox="0 0 48 48" width="48" height="48">
    <defs>
      <linearGradient id="disc" x1="0" y1="0" x2="1" y2="1">
        <stop offset="0" stop-color="#FF7A80"/><stop offset="1" stop-color="#DF75E4"/></linearGradient>
      <filter id="lift" x="-30%" y="-30%" width="160%" height="160%">
        <feDropShadow dx="0" dy="1.4" stdDeviation="1.1" flood-color="#7a1c4c" flood-opacity=".38"/></filter>
    </defs>
    <circle cx="24" cy="24" r="21" fill="#FFE3EA" filter="url(#lift)"/>
    <circle cx="24" cy="24" r="17" fill="url(#disc)" filter="url(#lift)"/>
    <g fill="#fff" filter="url(#lift)">${shape}</g></svg>`,
});

const tile = (background, glyph) => ({
  width: 36,
  height: 36,
  scale: 4,
  html: `<div style="height:100%;display:grid;place-items:center;border-radius:9px;background:${background}">${glyph}</div>`,
});

const globe = `<svg width="25" height="25" viewBox="0 0 24 24" fill="none" stroke="#fff" stroke-width="1.7">
  <circle cx="12" cy="12" r="9.5"/><ellipse cx="12" cy="12" rx="4.2" ry="9.5"/><path d="M2.5 12H21.5M4 7H20M4 17H20"/></svg>`;

const WARM = 'linear-gradient(150deg,#FFE0D6,#FBE1F6 55%,#E9E2FF)';
const FRESH = 'linear-gradient(150deg,#DFF5E3,#FDF3D8 55%,#FFE0DF)';
const COOL = 'linear-gradient(150deg,#DDEBFF,#EDE3FF 55%,#FFE1EE)';

/** A piece of a screen on a coloured ground; what is too long goes on below the edge. */
const scene = (ground, content, margin = '26px auto auto') => ({
  width: 412,
  height: 273,
  scale: 2.5,
  html: `<div style="height:100%;display:grid;overflow:hidden;background:${ground}">
    <div style="box-sizing:border-box;width:330px;margin:${margin};overflow:hidden;border-radius:26px;
      background:#fff;box-shadow:0 14px 34px #7a2c4c33">${content}</div></div>`,
});

/** `part` names a piece that `photographApp` cuts out of the real app. */
const screenshot = (part, ground, margin) => (app) =>
  scene(ground, `<img src="${app[part]}" style="width:100%">`, margin);

/** `logo` gives a service's outline by its name. */
export const firstDaysPictures = ({ logo, instagram }) => ({
  'tavo_profile_hero.webp': screenshot('profile', WARM),
  '1_your_plates.webp': screenshot('plates', FRESH),
  '2_your_taste_profile.webp': screenshot('taste', COOL),
  '3_favorites.webp': screenshot('favorites', WARM, 'auto'),
  '4_social_tab.webp': screenshot('social', FRESH),
  'plusCirclePaper.webp': paper(
    '<path d="M21.6 15.5h4.8v6.1h6.1v4.8h-6.1v6.1h-4.8v-6.1h-6.1v-4.8h6.1z"/>',
  ),
  'personPaper.webp': paper(
    '<circle cx="24" cy="19.6" r="4.9"/><path d="M14.9 33c.6-5 4.3-7.4 9.1-7.4s8.5 2.4 9.1 7.4a14.5 14.5 0 0 1-18.200 0z"/>',
  ),
  'logoInstagramColored.webp': tile(
    instagram,
    `<svg width="24" height="24" viewBox="0 0 24 24" fill="#fff"><path d="${logo('instagram')}"/></svg>`,
  ),
  'logoSafariColored.webp': tile('linear-gradient(180deg,#35C3FB,#1472EA)', globe),
});
