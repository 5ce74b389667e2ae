import { useRef, useState } from 'react';
import { View } from 'react-native';
import { Loading } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { useRetryOnReturn } from '~/app/core/query';
import { MAX_SCALE, MIN_SCALE, type PdfPages, PdfView } from '~/platform/pdf';
import { flyerEvents } from './flyerEvents';
import { NavigationButtons, PageIndicator, ZoomController } from './PDFControls';

interface PDFViewerProps {
  /** A web address, or the file itself as a data address */
  url: string;
  onLoadComplete?: () => void;
  onPressLink?: (link: string) => void;
  onError?: (error: unknown) => void;
}

const STEP = 0.2;
/** Nobody sees it. */
const TRACE = 0.001;

/** A PDF document with its page number, and buttons to turn its pages and change their size. */
export function PDFViewer({ url, onLoadComplete, onPressLink, onError }: PDFViewerProps) {
  const pages = useRef<PdfPages>(null);
  const [current, setCurrent] = useState(1);
  const [total, setTotal] = useState(1);
  const [scale, setScale] = useState(MIN_SCALE);
  const [currentScale, setCurrentScale] = useState(MIN_SCALE);
  const [hasFailed, setFailed] = useState(false);

  const zoomTo = (wanted: number, tell: () => void) => {
    const next = Math.min(MAX_SCALE, Math.max(MIN_SCALE, wanted));
    // The view only hears of a change, and two fingers may have left what was wanted last.
    setScale(last => (last === next ? next + TRACE : next));
    tell();
  };
  const showPage = (page: number, tell: () => void) => {
    if (page < 1 || page > total) return;
    pages.current?.show(page);
    tell();
  };

  const tryAgain = () => setFailed(false);
  useRetryOnReturn(hasFailed && tryAgain);
  if (hasFailed) return <Placeholder type={Placeholder.Type.Generic} onTap={tryAgain} />;
  return (
    <View style={{ flex: 1 }}>
      <View style={{ flex: 1 }}>
        <PdfView
          ref={pages}
          uri={url}
          scale={scale}
          waiting={<Loading />}
          onLoad={count => {
            setTotal(count);
            onLoadComplete?.();
          }}
          onPageChange={setCurrent}
          onScaleChange={reported => setCurrentScale(Number(reported))}
          onPressLink={onPressLink}
          onError={error => {
            setFailed(true);
            onError?.(error);
          }}
        />
      </View>
      <NavigationButtons
        prevDisabled={current <= 1}
        nextDisabled={current >= total}
        onPrev={() => showPage(current - 1, flyerEvents.turnedBack)}
        onNext={() => showPage(current + 1, flyerEvents.turnedOn)}
      />
      <PageIndicator current={current} total={total} />
      <ZoomController
        plusDisabled={currentScale >= MAX_SCALE}
        minusDisabled={currentScale === MIN_SCALE}
        onPlus={() => zoomTo(currentScale + STEP, flyerEvents.zoomedIn)}
        onMinus={() => zoomTo(currentScale - STEP, flyerEvents.zoomedOut)}
      />
    </View>
  );
}
