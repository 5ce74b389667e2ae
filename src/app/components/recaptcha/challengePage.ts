import { Localized } from '~/app/core/texts';
import { hues } from '~/app/core/theme';
import { type ChallengeSettings, literal, TELL } from './silentPage';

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
    color: ${hues.ink}; font: 16px/24px 'Open Sans', -apple-system, Roboto, Arial, sans-serif; text-align: center; }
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
