// For the first-run pages that ask for something. The people are drawn and stand for kinds of cooks.

const circle = (size, colour, content, style = '') =>
  `<div style="position:relative;box-sizing:border-box;width:${size}px;height:${size}px;border-radius:50%;
    background:${colour};display:grid;place-items:center;${style}">${content}</div>`;

/** `picture` draws an emoji by its code, in a style. */
export function askingPictures({ picture, logo }) {
  const cook = (code, colour, badge) => ({
    width: 48,
    height: 48,
    scale: 4,
    html: circle(
      48,
      colour,
      `${picture(code, 'width:36px')}${picture(badge, 'position:absolute;right:-1px;bottom:-1px;width:20px')}`,
    ),
  });
  const row = [
    ['1f9d1-200d-1f373', '#FFE6A8'],
    ['1f475-1f3fd', '#CDEBF7'],
    ['1f468-1f3ff-200d-1f373', '#FFD3CF'],
    ['1f469-200d-1f9b0', '#DDF3DF'],
    ['1f9d4-1f3fe', '#E4E0FF'],
  ];
  const star = (turn, lift) =>
    picture('2b50', `width:56px;rotate:${turn}deg;translate:0 ${lift}px`);
  const app = (code, colour) =>
    `<div style="display:grid;place-items:center;height:62px;border-radius:16px;background:${colour}">
      ${picture(code, 'width:42px')}</div>`;

  return {
    'deliciousPlate.webp': {
      width: 20,
      height: 20,
      scale: 4,
      html: picture('1f37d-fe0f', 'width:20px'),
    },
    'TavoLogo.webp': { width: 24, height: 24, scale: 4, html: logo },
    'ratingUserProfileOne.webp': cook('1f469-1f3fd', '#CDEBF7', '1f4f8'),
    'ratingUserProfileTwo.webp': cook('1f9d1', '#FFE6A8', '1f3ac'),
    'ratingUserProfilesRow.webp': {
      width: 264,
      height: 72,
      html: `<div style="display:flex">${row
        .map(([code, colour], index) =>
          circle(
            72,
            colour,
            picture(code, 'width:50px'),
            `border:4px solid #fff;margin-left:${index && -24}px;z-index:${9 - index}`,
          ),
        )
        .join('')}</div>`,
    },
    // Five stars to give, with a finger on the last.
    'ratingAppStoreRatings.webp': {
      width: 340,
      height: 84,
      html: `<div style="position:relative;height:84px;display:flex;justify-content:center;align-items:center;gap:6px">
        ${star(-12, 8)}${star(-6, 1)}${star(0, -2)}${star(6, 1)}${star(12, 8)}
        ${picture('1f446', 'position:absolute;right:2px;bottom:0;width:34px;rotate:-18deg')}</div>`,
    },
    // A phone's first screen, out of focus.
    'onboarding_notifications_background.webp': {
      width: 380,
      height: 300,
      scale: 2,
      html: `<style>
        .phone{position:absolute;left:38px;top:8px;width:304px;height:420px;box-sizing:border-box;border:9px solid #2b2730;border-radius:48px;
          overflow:hidden;background:linear-gradient(160deg,#FFB9A8,#F6C3EE 48%,#C9C4FF)}
        .apps{position:absolute;inset:44px 14px auto;display:grid;grid-template-columns:repeat(4,1fr);gap:15px 14px;filter:blur(5px);opacity:.8}
        .island{position:absolute;left:50%;top:12px;width:72px;height:20px;margin-left:-36px;border-radius:10px;background:#2b2730}
        .scene{height:300px;position:relative;-webkit-mask:linear-gradient(#000 68%,transparent)}
        </style><div class="scene"><div class="phone">
        <div class="apps">${[
          ['1f355', '#fff'],
          ['1f4f7', '#DDF3DF'],
          ['1f4c5', '#fff'],
          ['1f3b5', '#FFD3CF'],
          ['1f5fa-fe0f', '#E3F3FF'],
          ['1f4ac', '#DDF3DF'],
          ['2600-fe0f', '#BFE1FF'],
          ['1f4d6', '#FFF1CF'],
          ['1f6d2', '#fff'],
          ['1f3c3', '#FFE6A8'],
          ['2709-fe0f', '#E3F3FF'],
          ['1f3ae', '#E4E0FF'],
          ['1f951', '#fff'],
          ['1f3a7', '#FFE0F2'],
          ['1f4dd', '#FFF1CF'],
          ['1f30d', '#fff'],
        ]
          .map((icon) => app(...icon))
          .join('')}</div><div class="island"></div></div></div>`,
    },
  };
}
