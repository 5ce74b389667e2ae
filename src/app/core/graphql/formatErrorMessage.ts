/** The text to show for an error of the back end: without the technical words that some services put before it. */
export function formatErrorMessage(text: string): string {
  return text.replace(/^((graphql|network|service|business)?\s*(error|exception):\s*)+/i, '').trim();
}
