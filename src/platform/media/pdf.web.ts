import type * as phone from './pdf';

/** The browser's print dialogue saves as PDF, too. */
export const sharePdf: typeof phone.sharePdf = ({ html }) =>
  new Promise((resolve, reject) => {
    const frame = document.createElement('iframe');
    frame.style.cssText = 'position: fixed; width: 0; height: 0; border: 0';
    frame.srcdoc = html;
    frame.onerror = () => reject(new Error('The page could not be laid out.'));
    frame.onload = () => {
      frame.contentWindow?.print();
      frame.remove();
      resolve();
    };
    document.body.append(frame);
  });
