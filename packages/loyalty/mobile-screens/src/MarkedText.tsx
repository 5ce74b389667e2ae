import { HtmlText } from '@zq-bc/design-system';
import { openAddress, useRefInject } from '@zq-bc/ports';

/** A text with markup, in the brand's font and colours. */
export function MarkedText({ html }: { html: string }) {
  const theme = useRefInject('Theme');
  const look = {
    color: theme.get('colors.globalContent900'),
    fontFamily: theme.get('fontFamily.openSans'),
    fontSize: 16,
    lineHeight: 24,
  };
  return <HtmlText html={html} style={look} onLinkPress={openAddress} />;
}
