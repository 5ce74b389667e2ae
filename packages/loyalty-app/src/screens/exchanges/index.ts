export { CancelItem } from './cancel/CancelItem';
export { SuccessCancelItem } from './cancel/SuccessCancelItem';
export { MyExchanges } from './MyExchanges';
export { VoucherDetail } from './VoucherDetail';
export { VoucherProductDetail } from './VoucherProductDetail';
