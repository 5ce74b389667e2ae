/** A text without its tags for paragraphs and line breaks. */
export const replaceHtmlTag = (text: string) => text.replace(/<\/?p>|<br( \/)?>/gi, '');
