import { Localized } from '~/app/core/texts';

export interface ChallengeSettings {
  siteKey: string;
  /** Where the reCAPTCHA service's script lies. */
  script: string;
}

/** A value inside a page's script; what a remote setting holds can't end the script. */
const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

const TELL =
  "const tell = message => (window.ReactNativeWebView ?? parent).postMessage(JSON.stringify(message), '*');";

/** The page with the box to tick. It posts {token}, and says so when the service's script doesn't come. */
export function challengePage({ siteKey, script }: ChallengeSettings): string {
  const { title, waiting, failure, retry } = Localized.strings.login.challenge;
  return `<!doctype html>
<html lang="pt-BR">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>reCAPTCHA</title>
<style>
  body { display: flex; flex-direction: column; align-items: center; margin: 0; padding: 24px 16px;
    color: #363844; font: 16px/24px 'Open Sans', -apple-system, Roboto, Arial, sans-serif; text-align: center; }
  h1 { margin: 0 0 24px; font-size: 20px; line-height: 28px; }
  button { min-height: 48px; padding: 0 24px; border: 1px solid; border-radius: 8px; background: none;
    color: inherit; font: inherit; font-weight: 700; }
</style>
</head>
<body>
<h1>${title}</h1>
<p id="waiting" role="status">${waiting}</p>
<div id="box"></div>
<div id="failure" role="alert" hidden><p>${failure}</p><button>${retry}</button></div>
<script>
  const waiting = document.getElementById('waiting');
  const failure = document.getElementById('failure');
  ${TELL}
  window.showChallenge = () => {
    waiting.hidden = true;
    grecaptcha.enterprise.render('box', {
      sitekey: ${literal(siteKey)},
      theme: 'light',
      callback: token => tell({ token }),
    });
  };
  function load() {
    waiting.hidden = false;
    failure.hidden = true;
    const script = document.createElement('script');
    script.src = ${literal(script)} + '?onload=showChallenge&render=explicit&hl=pt-br';
    script.onerror = () => {
      waiting.hidden = true;
      failure.hidden = false;
    };
    document.head.append(script);
  }
  failure.querySelector('button').onclick = load;
  load();
</script>
</body>
</html>`;
}

/** A page without content that posts {token} for an action, or {} when it gets none. */
export const silentPage = ({ siteKey, script }: ChallengeSettings, action: string): string => `<!doctype html>
<script>
  ${TELL}
  const siteKey = ${literal(siteKey)};
  const service = document.createElement('script');
  service.src = ${literal(script)} + '?render=' + siteKey;
  service.onerror = () => tell({});
  service.onload = () => grecaptcha.enterprise.ready(async () => {
    const options = { action: ${literal(action)} };
    const token = await grecaptcha.enterprise.execute(siteKey, options).catch(() => undefined);
    tell({ token });
  });
  document.head.append(service);
</script>`;
