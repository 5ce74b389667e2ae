import { View } from 'react-native';
import { Button } from '../../../kit/Button';
import { ModalView } from '../../../kit/ModalView';
import { picture } from '../../../kit/picture';
import { Text } from '../../../kit/Text';
import { ZoltThemeDefault } from '../../../kit/theme';

const { brands, greys, status } = ZoltThemeDefault.colorsZolt;

const CardBack = picture({
  box: [112, 72],
  shapes: [
    { d: 'M8 0h96a8 8 0 0 1 8 8v56a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z', fill: brands.secondary },
    { d: 'M0 12h112v14H0z', fill: greys.grey8 },
    { d: 'M10 36h62v14H10z', fill: greys.white },
    { d: 'M76 36h24v14H76z', fill: brands.yellow },
    { d: 'M82 43h1M88 43h1M94 43h1', stroke: greys.grey8, strokeWidth: 3 },
    { d: 'M73 33h30v20H73z', stroke: status.error, strokeWidth: 2 },
  ],
});

/** Where the card's security code stands. */
export const Dialog = ({ visible, handleContinue }: { visible: boolean; handleContinue: () => void }) => (
  <ModalView titleHeader="CVV" hasBackButton={false} visible={visible} onRequestClose={handleContinue}>
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 16, marginBottom: 46 }}>
      <Text style={{ flex: 1 }}>
        O código de 3 dígitos está localizado no verso do seu cartão de crédito.
      </Text>
      <CardBack />
    </View>
    <Button text="Entendi" buttonBackgroundColor="primaryLight" onPress={handleContinue} />
  </ModalView>
);
