import { useState } from 'react';
import { BarCodeScanner } from '~/app/components/bar-code-scanner';
import { Button } from '~/app/components/button';
import { ImagePicker } from '~/app/components/image-picker';

function Scanner() {
  const [isOpen, setOpen] = useState(false);
  const [ean, setEan] = useState<number>();
  return (
    <>
      <Button.Primary text={ean ? String(ean) : 'Ler código de barras'} onTap={() => setOpen(true)} />
      <BarCodeScanner isVisible={isOpen} onClose={() => setOpen(false)} onScan={setEan} />
    </>
  );
}

export const cameras = {
  BarCodeScanner: () => <Scanner />,
  ImagePicker: () => <ImagePicker caption="Anexar foto da receita" />,
};
