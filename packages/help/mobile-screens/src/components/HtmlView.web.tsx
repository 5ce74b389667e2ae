import type { HtmlViewProps } from './HtmlView';

export function HtmlView({ html, title }: HtmlViewProps) {
  return <iframe title={title} srcDoc={html} sandbox="" style={{ flex: 1, border: 'none' }} />;
}
