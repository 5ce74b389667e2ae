import { openAddress } from '@zq-bc/ports';
import { useState } from 'react';
import { Platform } from 'react-native';
import { useRetryOnReturn } from '~/app/core/query';
import { PdfView } from '~/platform/pdf';
import { LoadingView } from '../loading';
import { Placeholder } from '../placeholder';

/** Whether an address leads to a document that the system's web view leaves blank. */
export const needsPdfPage = (address: string): boolean =>
  Platform.OS === 'android' && /^[^?#]+\.pdf($|[?#])/i.test(address);

/** A PDF document where a web page would stand. */
export function PdfPage({ uri }: { uri: string }) {
  const [hasFailed, setFailed] = useState(false);
  const tryAgain = () => setFailed(false);
  useRetryOnReturn(hasFailed && tryAgain);
  if (hasFailed) return <Placeholder type={Placeholder.Type.Generic} onTap={tryAgain} />;
  return (
    <PdfView uri={uri} waiting={<LoadingView />} onPressLink={openAddress} onError={() => setFailed(true)} />
  );
}
