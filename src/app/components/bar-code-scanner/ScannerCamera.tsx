import { Localized } from '~/app/core/texts';
import '~/platform/barcodeReader';
import { CameraView } from 'expo-camera';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { showError } from '~/app/core/messages';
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
    title: Localized.strings.components.scanner.permission.title,
    message: Localized.strings.components.scanner.permission.message,
    buttonPositive: Localized.strings.components.scanner.permission.confirm,
    buttonNegative: Localized.strings.general.cancel,
  });

export function ScannerCamera({ hasTorch, onToggleTorch, onClose, onScan }: ScannerCameraProps) {
  const [isAllowed, setAllowed] = useState(false);
  const hasRead = useRef(false);

  const refused = useEffectEvent(() => {
    onClose();
    showError(Localized.strings.components.scanner.noPermission, {
      link: Localized.strings.components.scanner.settings,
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
          <TextHelper>{Localized.strings.components.scanner.hint}</TextHelper>
          <TextHelper>{Localized.strings.components.scanner.hint2}</TextHelper>
        </ContainerHelper>
      </CameraViewStyled>
      <CornerButton
        style={{ left: 20 }}
        accessibilityLabel={Localized.strings.components.scanner.light}
        aria-checked={hasTorch}
        accessibilityRole="switch"
        onPress={onToggleTorch}
      >
        <AssetImage value={hasTorch ? 'icon.atomic.flashOn' : 'icon.atomic.flashOff'} />
      </CornerButton>
    </View>
  );
}
