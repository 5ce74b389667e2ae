import { Window } from '@zq-bc/design-system';
import { memo, useState } from 'react';
import { View } from 'react-native';
import { SafeRoom } from '~/app/components/foot-room';
import { Localized } from '~/app/core/texts';

import { AssetImage } from '../asset-image';
import { later } from '../later';
import { Spinner } from '../spinner';
import { CornerButton } from './barCodeScannerStyled';

// The camera's code comes when a customer first scans.
const ScannerCamera = later(
  () => import('./ScannerCamera').then(module => module.ScannerCamera),
  <Spinner color="white" style={{ flex: 1 }} />,
);

interface BarCodeScannerProps {
  isVisible: boolean;
  /** Also called after a code has been read, and when the customer refuses the camera. */
  onClose: () => void;
  onScan: (ean: number) => void;
}

/** Reads a product's barcode with the camera, over the whole screen. */
export const BarCodeScanner = memo(function BarCodeScanner({
  isVisible,
  onClose,
  onScan,
}: BarCodeScannerProps) {
  const [hasTorch, setTorch] = useState(false);
  return (
    <Window
      saysName
      aria-label={Localized.strings.searchResult.scanner}
      transparent
      visible={isVisible}
      animationType="fade"
      onRequestClose={onClose}
    >
      <SafeRoom style={{ flex: 1, backgroundColor: 'black' }}>
        {/* The cross would lie in the room itself. */}
        <View style={{ flex: 1 }}>
          {isVisible && (
            <ScannerCamera
              hasTorch={hasTorch}
              onToggleTorch={() => setTorch(!hasTorch)}
              onClose={onClose}
              onScan={onScan}
            />
          )}
          <CornerButton
            style={{ right: 20 }}
            accessibilityLabel={Localized.strings.general.close}
            onPress={onClose}
          >
            <AssetImage value="icon.atomic.clear" type="white" />
          </CornerButton>
        </View>
      </SafeRoom>
    </Window>
  );
});
