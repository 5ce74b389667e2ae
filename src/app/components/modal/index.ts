export { ModalOverlay, ModalTouchableCloseStyled, ModalWrapperStyled } from './ModalStyled';
export { ModalBottomComponent, ModalComponent } from './Modals';
