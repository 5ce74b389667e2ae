import { Localized } from '../texts';

/** The text to show for an error of the back end: without the technical words that some services put before it. */
export function formatErrorMessage(text: string): string {
  const { errors, login } = Localized.strings;
  const message = text.replace(/^((graphql|network|service|business)?\s*(error|exception):\s*)+/i, '').trim();
  return message === login.jwtError ? errors.expiredSession.message : message;
}
