import { Window } from '@zq-bc/design-system';
import { Platform, ScrollView, View } from 'react-native';
import { LinkButton } from '~/app/components/link-button';
import { Touchable } from '~/app/components/touchable';
import { Body, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { quantityOptions } from './quantityOptions';

interface QuantityListProps {
  visible: boolean;
  onChoose: (quantity: number) => void;
  onClose: () => void;
}

/** The options as Android shows them, and iPhones while a screen reader is on: a list in the middle of the screen. */
export const QuantityList = ({ visible, onChoose, onClose }: QuantityListProps) => (
  <Window
    aria-label={Localized.strings.general.quantity}
    transparent
    visible={visible}
    animationType="fade"
    onRequestClose={onClose}
  >
    <Backdrop accessibilityViewIsModal>
      <Card>
        <H3>{Localized.strings.general.quantity}</H3>
        <ScrollView keyboardShouldPersistTaps="handled">
          {quantityOptions.map(({ value, label }) => (
            <Option key={value} onPress={() => onChoose(value)}>
              <Body>{label}</Body>
            </Option>
          ))}
        </ScrollView>
        {/* An iPhone has no back key. */}
        {Platform.OS === 'ios' && (
          <LinkButton text={Localized.strings.general.close} onTap={onClose} style={{ minHeight: 48 }} />
        )}
      </Card>
    </Backdrop>
  </Window>
);

const Backdrop = styled(View)({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: hues.veil.half,
});

const Card = styled(View)(({ color, spacing }) => ({
  minWidth: '80%',
  maxHeight: '80%',
  padding: spacing.gutter,
  borderRadius: 10,
  backgroundColor: color.white,
}));

const Option = styled(Touchable)({ minHeight: 48, justifyContent: 'center' });
