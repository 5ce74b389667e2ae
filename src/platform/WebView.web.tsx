import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { WebViewProps as NativeProps } from 'react-native-webview';

export type WebViewProps = Pick<NativeProps, 'source' | 'style'> & {
  ref?: Ref<{ postMessage(message: string): void }>;
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** Told only of redirects that the page there reports itself: {"redirect": "its address"}. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onLoadEnd?: () => void;
  title?: string;
};

/** The shown page's address; a page of another origin doesn't tell it. */
function addressOf(frame: HTMLIFrameElement): string {
  try {
    return frame.contentWindow?.location.href ?? '';
  } catch {
    return '';
  }
}

/** The address that a page reports as its own; none for any other message. */
function reportedRedirect({ data, origin }: MessageEvent<string>): string | undefined {
  try {
    const { redirect } = JSON.parse(data);
    return new URL(redirect).origin === origin ? redirect : undefined;
  } catch {
    return undefined;
  }
}

/** A frame in the page, with the phone web view's two-way text channel. */
export function WebView({ ref, source, onMessage, onLoadEnd, title, ...props }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent((event: MessageEvent) => {
    const { current } = frame;
    if (!current || event.source !== current.contentWindow || typeof event.data !== 'string') return;
    const redirect = reportedRedirect(event);
    if (redirect) props.onShouldStartLoadWithRequest?.({ url: redirect });
    else onMessage?.({ nativeEvent: { data: event.data, url: addressOf(current) } });
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useImperativeHandle(ref, () => ({
    postMessage: message => frame.current?.contentWindow?.postMessage(message, '*'),
  }));

  const { uri, html } = { uri: undefined, html: undefined, ...source };
  return (
    <iframe
      ref={frame}
      title={title ?? ''}
      src={uri}
      srcDoc={html}
      onLoad={onLoadEnd}
      style={{ flex: 1, border: 'none', width: '100%', height: '100%' }}
    />
  );
}
