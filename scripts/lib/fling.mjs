/** A hard fling, in points a second. */
const FLING = 4000;
const FRAME_MS = 1000 / 60;

/** At once, and until it rests there: the list's own `scrollTo` glides, and a fling would begin halfway. */
export async function toTop(page) {
  await page.evaluate(() => {
    window.scroller.scrollTop = 0;
  });
  await page.waitForTimeout(500);
}

/** From the top to the end of the page's list, which goes on loading until it is this high. */
export function fling(page, leastHeight = 0) {
  return page.evaluate(
    ({ speed, frameMs, leastHeight }) =>
      new Promise((resolve) => {
        const canScroll = (view) =>
          view.clientHeight > 400 && getComputedStyle(view).overflowY === 'auto';
        window.scroller = document.elementsFromPoint(200, 600).find(canScroll);
        const frames = [];
        let last = performance.now();
        function next(now) {
          frames.push(now - last);
          const { scrollTop, scrollHeight, clientHeight } = window.scroller;
          const isAtEnd = scrollTop + clientHeight >= scrollHeight - 1;
          if (isAtEnd && scrollHeight > leastHeight) {
            frames.sort((a, b) => a - b);
            const dropped = frames.filter((frame) => frame > frameMs * 1.5).length;
            resolve({
              frame95: frames[Math.floor(frames.length * 0.95)],
              dropped: (100 * dropped) / frames.length,
              inTime: (100 * frames.filter((frame) => frame <= 17).length) / frames.length,
            });
            return;
          }
          window.scroller.scrollTop += (speed * Math.min(now - last, 50)) / 1000;
          last = now;
          requestAnimationFrame(next);
        }
        requestAnimationFrame(next);
      }),
    { speed: FLING, frameMs: FRAME_MS, leastHeight },
  );
}
