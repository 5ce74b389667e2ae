export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

/** A page for the app's web view. It can `tell` the app something, as a phone's web view and a browser's frame hear it. */
export function htmlPage(title: string, body: string, script = ''): Response {
  const page = `<!doctype html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  body { margin: 0; padding: 24px; color: #23252d; font: 16px/1.5 Arial, Helvetica, sans-serif; }
  h1 { font-size: 22px; line-height: 1.25; }
  h2 { font-size: 17px; margin-bottom: 4px; }
  label { display: block; margin-top: 16px; font-weight: 700; }
  input { box-sizing: border-box; width: 100%; min-height: 48px; margin-top: 4px; padding: 0 12px;
    border: 1px solid #71768e; border-radius: 8px; font: inherit; }
  button { min-height: 48px; padding: 0 16px; border: 0; border-radius: 8px; font: inherit; font-weight: 700; }
  button.main { width: 100%; margin-top: 24px; background: #1f5fbf; color: #fff; }
  button.link { margin-right: 24px; padding: 0; background: none; color: #1f5fbf; text-decoration: underline; }
</style>
</head>
<body>
${body}
<script>
  const post = text =>
    window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');
  const tell = message => post(JSON.stringify(message));
  ${script}
</script>
</body>
</html>`;
  return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
