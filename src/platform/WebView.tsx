import { openAddress } from '@zq-bc/ports';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { type WebViewProps as NativeProps, WebView as NativeWebView } from 'react-native-webview';
import { openBrowserTab } from './browserTab';
import { recordError } from './crashReporting';
import { NOT_ONLY_CAMERA, POST_IN_PLACE } from './webPageScripts';

/** A shown page, as its owner reaches it */
interface ShownPage {
  postMessage(message: string): void;
  /** Only phones can. */
  reload?(): void;
}

export type WebViewProps = Omit<NativeProps, 'originWhitelist'> & {
  ref?: Ref<ShownPage>;
  /** What a browser's frame is called. */
  title?: string;
};

/** What a web view shows itself. Telephone numbers, mail addresses and the like go to the phone. */
const SHOWN_ADDRESSES = ['http*', 'about:*', 'data:*', 'blob:*'];

/** A web page, which begins anew when the system has taken its process while the customer was in another app. */
export function WebView({ ref, title: _title, ...props }: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  const [life, setLife] = useState(0);
  const beginAnew = () => setLife(life + 1);
  /** The page stays, with what was typed there; only it can show what it has made itself. */
  const openBeside = (address: string) => {
    if (/^https?:/i.test(address)) void openBrowserTab(address).catch(recordError);
    else if (/^(blob|data):/i.test(address))
      view.current?.injectJavaScript(`location.assign(${JSON.stringify(address)})`);
    else if (address && !/^(about|javascript):/i.test(address)) openAddress(address);
  };
  useImperativeHandle(ref, () => ({
    postMessage: message => view.current?.postMessage(message),
    reload: () => view.current?.reload(),
  }));
  return (
    <NativeWebView<object>
      key={life}
      ref={view}
      originWhitelist={SHOWN_ADDRESSES}
      // Android would give the position to any page, once the app may have it.
      geolocationEnabled={false}
      downloadingMessage="Baixando o arquivo…"
      lackPermissionToDownloadMessage="Sem a permissão, o arquivo não pode ser baixado."
      // Android would open it in a window that nobody sees, an iPhone in the page's place.
      onOpenWindow={({ nativeEvent }) => openBeside(nativeEvent.targetUrl)}
      injectedJavaScriptBeforeContentLoaded={
        Platform.OS === 'android' ? POST_IN_PLACE + NOT_ONLY_CAMERA : POST_IN_PLACE
      }
      onRenderProcessGone={beginAnew}
      // A page without an address would come back empty.
      onContentProcessDidTerminate={() =>
        props.source && 'uri' in props.source ? view.current?.reload() : beginAnew()
      }
      {...props}
    />
  );
}
