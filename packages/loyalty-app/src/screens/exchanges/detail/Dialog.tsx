/*
 * Draws a modal from a record, and each part appears only if the record has its text. It keeps no
 * state and decides nothing: ExchangeDetail chooses the record, controls visibility and gives the
 * button its meaning.
 */
import { View } from 'react-native';
import { Button } from '../../../kit/Button';
import { HtmlContent } from '../../../kit/HtmlContent';
import { ModalView } from '../../../kit/ModalView';
import { Text } from '../../../kit/Text';
import { useThemeContext, ValuePx } from '../../../kit/theme';
import type { DialogRecord } from './dialogFlux';

interface DialogProps {
  data: DialogRecord;
  visible: boolean;
  /**
   * Serves the header's close control and the system's own request to close, such as Android's
   * back button.
   */
  closeModal: () => void;
  /**
   * The dialog does not close itself after a press; the caller has to do so.
   */
  handleContinue: () => void;
}

/** What there is to say or to show of an exchange. */
export function Dialog({ data, visible, closeModal, handleContinue }: DialogProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  // copyCode also changes the button: with a code it has a copy icon on the left, without one an
  // arrow on the right if hasIconRight is set. A serial number needs its message as well, or
  // neither is shown.
  const { title, message, copyCode, buttonText, hasIconRight, serialNumber, msgSerialNumber } = data;
  return (
    <ModalView
      closeHeader
      titleHeader={title}
      visible={visible}
      onClose={closeModal}
      onRequestClose={closeModal}
    >
      {message && (
        <View style={{ marginVertical: 16 }}>
          <HtmlContent html={message} />
        </View>
      )}
      {copyCode && (
        <Text
          selectable
          bold
          type="h3"
          colorName="primaryDark"
          style={{ minHeight: 49, marginLeft: 24, marginBottom: 30 }}
        >
          {copyCode}
        </Text>
      )}
      {buttonText && (
        <Button
          text={buttonText}
          buttonBackgroundColor="primaryLight"
          iconLeft={Boolean(copyCode)}
          iconRight={!copyCode && hasIconRight}
          iconSource={copyCode ? 'copy' : 'chevron-right'}
          iconColor={brands.secondary}
          iconRightStyle={{ position: 'absolute', right: 14 }}
          onPress={handleContinue}
        />
      )}
      {serialNumber && msgSerialNumber && (
        <>
          <HtmlContent html={msgSerialNumber} style={{ marginTop: ValuePx(36) }} />
          <Text selectable bold type="h4" colorName="primaryDark" style={{ margin: 10, marginLeft: 24 }}>
            {serialNumber}
          </Text>
        </>
      )}
    </ModalView>
  );
}
