import '~/platform/barcodeReader';
import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { openAppSettings } from '~/app/core/validation';
import { requestCameraAccess } from '~/platform/cameraAccess';
import { AssetImage } from '../asset-image';
import {
  CameraViewStyled,
  ContainerHelper,
  CornerButton,
  FrameBand,
  TextHelper,
} from './barCodeScannerStyled';
import { readEan } from './readEan';

interface ScannerCameraProps {
  hasTorch: boolean;
  onToggleTorch: () => void;
  onClose: () => void;
  onScan: (ean: number) => void;
}

const askForCamera = () =>
  requestCameraAccess({
    title: 'Permissão para uso da câmera',
    message: 'Ative o uso da sua câmera para ter uma experiência completa',
    buttonPositive: 'Ok',
    buttonNegative: 'Cancelar',
  });

export function ScannerCamera({ hasTorch, onToggleTorch, onClose, onScan }: ScannerCameraProps) {
  const [isAllowed, setAllowed] = useState(false);
  const hasRead = useRef(false);

  const refused = useEffectEvent(() => {
    onClose();
    FlashMessageService.show({
      type: FlashMessageType.Error,
      message: 'Você ainda não deu permissão para acessar a câmera',
      link: 'Configurações',
      onLinkTap: () => openAppSettings(),
    });
  });

  useEffect(() => {
    let current = true;
    void askForCamera().then(granted => {
      if (!current) return;
      if (granted) setAllowed(true);
      else refused();
    });
    return () => {
      current = false;
    };
  }, []);

  // The camera goes on reading until it has faded out.
  const read = (data: string) => {
    const ean = readEan(data);
    if (ean === undefined || hasRead.current) return;
    hasRead.current = true;
    onClose();
    onScan(ean);
  };

  return (
    <View style={{ flex: 1 }}>
      {isAllowed && (
        <CameraView
          style={{ position: 'absolute', inset: 0 }}
          facing="back"
          mute
          enableTorch={hasTorch}
          barcodeScannerSettings={{ barcodeTypes: ['ean13'] }}
          onBarcodeScanned={({ data }) => read(data)}
        />
      )}
      <CameraViewStyled>
        <FrameBand>
          <AssetImage value="background.barScannerImg" style={{ width: '88%', maxHeight: '100%' }} />
        </FrameBand>
        <ContainerHelper>
          <TextHelper>{'Posicione o código de '}</TextHelper>
          <TextHelper>barras no quadro acima</TextHelper>
        </ContainerHelper>
      </CameraViewStyled>
      <CornerButton
        style={{ left: 20 }}
        accessibilityLabel="Lanterna"
        aria-checked={hasTorch}
        accessibilityRole="switch"
        onPress={onToggleTorch}
      >
        <AssetImage value={hasTorch ? 'icon.atomic.flashOn' : 'icon.atomic.flashOff'} />
      </CornerButton>
    </View>
  );
}
