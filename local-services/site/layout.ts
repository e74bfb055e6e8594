/**
 * Builds the HTML document that the site's pages share. layOut escapes the title, which it writes
 * twice, but inserts the content as it stands, so callers have to pass outside text through escape
 * first. The style is embedded in each document, so a page needs no further request for it.
 */
const style = `
  :root { color: #3f536c; font: 16px/1.65 Poppins, system-ui, sans-serif; background: #f6f7fa }
  * { box-sizing: border-box } body { margin: 0 }
  header { background: #fff; border-bottom: 4px solid; border-image: linear-gradient(90deg, #2a5ab3, #2f9c8f, #fec610, #ef8e5b, #d94f8a) 1 }
  header a { display: block; max-width: 720px; margin: auto; padding: 16px 24px; color: #2a5ab3; font-weight: 700; font-size: 20px; text-decoration: none }
  main { max-width: 720px; margin: 0 auto; padding: 24px; background: #fff; min-height: 100vh }
  h1 { color: #2a5ab3; font-size: 24px; line-height: 1.3; margin: 8px 0 20px } h2 { font-size: 17px; margin: 28px 0 4px } p { margin: 0 0 12px }
  pre, code { background: #edf4fd; border-radius: 6px; padding: 2px 6px } pre { padding: 12px 16px }
  img { display: block; width: 100%; border-radius: 10px }
  label { display: block; font-weight: 600; margin: 24px 0 8px }
  input { width: 100%; height: 52px; border: 1px solid #cfd4da; border-radius: 10px; padding: 0 16px; font-family: inherit; font-size: 22px; font-weight: 600; letter-spacing: 6px }
  button { width: 100%; height: 50px; margin-top: 16px; border: 0; border-radius: 25px; background: #2a5ab3; color: #fff; font-family: inherit; font-size: 16px; font-weight: 600; cursor: pointer }
  button.quiet { background: none; color: #3f536c } .note { font-size: 14px; opacity: .75 } .wrong { color: #d6243b }`;

/**
 * Turns the five characters with a meaning in HTML into numeric references, so the result fits
 * element text and quoted attributes alike: "a&b" becomes "a&#38;b". Apply it once to a text,
 * since a second call would escape the ampersands of the first.
 */
export const escape = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** A page of the web site. The app shows pages without the site's header. */
export const layOut = (title: string, content: string, isInApp = false) => `<!doctype html>
<html lang="tr"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title><style>${style}</style></head>
<body>${isInApp ? '' : '<header><a href="/">Zentravoya</a></header>'}
<main><h1>${escape(title)}</h1>${content}</main></body></html>`;
