import { POST } from '~/platform/pageScript';

export interface ChallengeSettings {
  siteKey: string;
  /** Where the reCAPTCHA service's script lies. */
  script: string;
}

/** A value inside a page's script; what a remote setting holds can't end the script. */
export const literal = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');

export const TELL = `${POST}
  const tell = message => post(JSON.stringify(message));`;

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
