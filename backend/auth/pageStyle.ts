/** The look of the small pages beside the app. */
export const pageStyle = `
  body { font: 16px/1.5 system-ui, sans-serif; color: #1f2421; background: #f6f5f1; margin: 0; display: grid; place-items: center; min-height: 100vh; }
  main { background: #fff; border-radius: 16px; padding: 32px; width: min(360px, calc(100vw - 96px)); box-shadow: 0 1px 3px #0001, 0 12px 40px #0000000f; }
  h1 { font-size: 22px; margin: 0 0 4px; }
  p { margin: 0 0 20px; color: #5d655f; overflow-wrap: anywhere; }
  label { display: block; font-weight: 600; font-size: 14px; }
  input, button { box-sizing: border-box; width: 100%; font: inherit; border-radius: 10px; padding: 10px 14px; margin-top: 6px; }
  input { font-weight: 400; border: 1px solid #cfd4cf; }
  form { margin-top: 20px; }
  button { border: 0; background: #1f2421; color: #fff; font-weight: 600; margin-top: 16px; cursor: pointer; }
  button.plain { margin-top: 8px; background: #f1f0ec; color: inherit; text-align: left; overflow-wrap: anywhere; }
`;
