export { BottomSheet, type BottomSheetProps } from './BottomSheet';
export { BottomSheetHeader, BottomSheetHeaderShimmer } from './BottomSheetHeader';
export {
  BoldTitleStyled,
  ButtonContainer,
  MaxBottomSheetWrapperStyledHeight,
  StyledText,
  TextContainer,
  WarnContainer,
} from './bottomSheetStyled';
