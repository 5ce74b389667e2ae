import { Button } from '@zq-bc/design-system';
import { BrandText, type Notice } from '@zq-bc/ports';
import { Sheet } from '../widgets/Sheet';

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
export const RemovalSheet = (props: RemovalSheetProps) => (
  <Sheet title={props.title} notice={props.notice} onClose={props.onClose}>
    <BrandText accessibilityLabel={props.text} testID="txt_desejaDescadastrar">
      {props.text}
    </BrandText>
    <Button
      fullWidth
      label="Descadastrar"
      accessibilityLabel="descadastrar botão"
      testID="tbn_descadastra"
      loading={props.isBusy}
      onPress={props.onConfirm}
    />
    <Button
      fullWidth
      styleType="secondary"
      label="Cancelar"
      accessibilityLabel="voltar botão"
      testID="btn_voltar"
      disabled={props.isBusy}
      onPress={props.onCancel}
    />
  </Sheet>
);
