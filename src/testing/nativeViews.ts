import { Component, createElement } from 'react';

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
