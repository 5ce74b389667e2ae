import { BrandText, type Notice } from '@zq-bc/ports';
import { ConfirmationSheet } from '../widgets/ConfirmationSheet';

interface RemovalSheetProps {
  title: string;
  text: string;
  isBusy: boolean;
  notice?: Notice;
  onConfirm: () => void;
  onCancel: () => void;
  onClose: () => void;
}

/** Asks before two people are parted. */
export const RemovalSheet = ({ text, onConfirm, ...sheet }: RemovalSheetProps) => (
  <ConfirmationSheet
    {...sheet}
    cancelLabel="Cancelar"
    confirm={{ label: 'Descadastrar', testID: 'tbn_descadastra', onPress: onConfirm }}
  >
    <BrandText accessibilityLabel={text} testID="txt_desejaDescadastrar">
      {text}
    </BrandText>
  </ConfirmationSheet>
);
