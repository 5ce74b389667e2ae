export { BarCodeScanner } from './BarCodeScanner';
export { CameraViewStyled, ContainerHelper, TextHelper } from './barCodeScannerStyled';
