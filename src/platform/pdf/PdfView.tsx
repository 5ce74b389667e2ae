import { useImperativeHandle, useRef } from 'react';
import Pdf, { type PdfRef } from 'react-native-pdf';
import { MAX_SCALE, MIN_SCALE, type PdfViewProps } from './pdfTypes';

const FIT_WIDTH = 0;

/** Shows a PDF document, page below page. */
export function PdfView({
  ref,
  uri,
  scale,
  waiting,
  onLoad,
  onPageChange,
  onScaleChange,
  ...events
}: PdfViewProps) {
  const pdf = useRef<PdfRef>(null);
  useImperativeHandle(ref, () => ({ show: page => pdf.current?.setPage(page) }));
  return (
    <Pdf
      ref={pdf}
      source={{ uri }}
      scale={scale}
      minScale={MIN_SCALE}
      maxScale={MAX_SCALE}
      fitPolicy={FIT_WIDTH}
      trustAllCerts={false}
      renderActivityIndicator={() => <>{waiting}</>}
      style={{ flex: 1, backgroundColor: '#fff' }}
      onLoadComplete={onLoad}
      onPageChanged={onPageChange}
      onScaleChanged={onScaleChange}
      {...events}
    />
  );
}
