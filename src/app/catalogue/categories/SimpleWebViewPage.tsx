import { useEffect } from 'react';
import { useReachable } from '~/app/components/web-page';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { WebView } from '~/platform/WebView';

/** A page of another site, alone. */
export function SimpleWebViewPage({ route }: PageProps<'SimpleWebViewPage'>) {
  const url = route.params?.url;
  const { onError, placeholder } = useReachable();
  useEffect(() => {
    // A link can't bring an address along.
    if (!url) Navigation.replace('CategoryPage');
  }, [url]);
  if (!url) return null;
  return placeholder || <WebView source={{ uri: url }} style={{ flex: 1 }} onError={onError} />;
}
