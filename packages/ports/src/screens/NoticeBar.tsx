import { Button, Snackbar } from '@zq-bc/design-system';
import { StyleSheet, View } from 'react-native';
import type { Notice } from './useNotice';

/** What there is to say of the last thing that the customer did, in a place of its own. */
export const NoticeBar = ({ notice: { isGood, message, close } }: { notice: Notice }) => (
  <View style={styles.row}>
    <View style={styles.message}>
      <Snackbar type={isGood ? 'positive' : 'negative'} message={message} />
    </View>
    {close && (
      <Button
        styleType="black-icon-only"
        iconName="zqicon-dismiss"
        accessibilityLabel="Fechar aviso"
        onPress={close}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1 },
});
