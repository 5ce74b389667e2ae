import { createElement, type Ref, useImperativeHandle } from 'react';

/** What was asked of the phone's map and PDF view; tests send their events with `fireEvent`. */
export const nativeMap = {
  fitToCoordinates: jest.fn(),
  animateCamera: jest.fn(),
  animateToRegion: jest.fn(),
};
export const nativePdf = { setPage: jest.fn() };

/** A native view that only says that it is there. */
const standIn = <Methods extends object>(name: string, methods: Methods) =>
  function NativeView({ ref, ...props }: { ref?: Ref<Methods> }) {
    useImperativeHandle(ref, () => methods);
    return createElement(name, props);
  };

export const nativeMaps = {
  __esModule: true,
  default: standIn('MapView', nativeMap),
  Marker: standIn('MapMarker', {}),
};
export const nativePdfs = { __esModule: true, default: standIn('PdfView', nativePdf) };
