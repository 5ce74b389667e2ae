import { Component, createElement, useEffect } from 'react';
import type { ModalProps } from 'react-native';

/** What was asked of the phone's map and PDF view. Tests send what these tell with `fireEvent`. */
export const nativeMap = {
  fitToCoordinates: jest.fn(),
  animateCamera: jest.fn(),
  animateToRegion: jest.fn(),
};
export const nativePdf = { setPage: jest.fn() };

class MapView extends Component {
  constructor(props: object) {
    super(props);
    Object.assign(this, nativeMap);
  }
  override render() {
    return createElement('MapView', this.props);
  }
}

class PdfView extends Component {
  setPage = nativePdf.setPage;
  override render() {
    return createElement('PdfView', { testID: 'pdf', ...this.props });
  }
}

export const nativeMaps = { __esModule: true, default: MapView, Marker: 'MapMarker' };
export const nativePdfs = { __esModule: true, default: PdfView };

/** A removed one says that it has gone, too, which phones' don't: no test waits for the window of the one before. */
export function NativeWindow(props: ModalProps) {
  const { visible = true, onShow, onDismiss } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each is told once
  useEffect(() => {
    if (!visible) return;
    onShow?.({} as never);
    return onDismiss;
  }, [visible]);
  return visible ? createElement('Modal', props) : null;
}
