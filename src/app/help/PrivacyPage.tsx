/*
 * Shows the PDF viewer once DataPrivacyProvider holds a link, and a loading view until then.
 */
import { LoadingView } from '~/app/components/loading';
import { useContainer } from '~/app/core/StateContainer';
import { PDFViewer } from '~/app/stores/shared';
import { DataPrivacyProvider } from './DataPrivacyProvider';

/** The privacy policy. */
export function PrivacyPage() {
  const pdfLink = useContainer(DataPrivacyProvider, state => state.pdfLink);
  // The key mounts a new viewer when the link changes.
  return pdfLink ? <PDFViewer key={pdfLink} url={pdfLink} /> : <LoadingView />;
}
