import { Button } from '@zq-bc/design-system';
import { useRefInject } from '@zq-bc/ports';
import { Linking, StyleSheet, View } from 'react-native';
import { HelpFrame } from '../components/HelpFrame';
import { HelpText } from '../components/HelpText';

/** Leads to the policy's PDF: not every phone's web view can show one. */
export function PrivacyPolicyScreen() {
  const controller = useRefInject('PrivacyPolicyController');
  const ids = useRefInject('AccessibilityTestIDController');
  const open = async () => Linking.openURL(await controller.getLink());

  return (
    <HelpFrame>
      <HelpText>
        Na política de privacidade explicamos quais dados usamos, para quê, e como você pode ver, corrigir e
        apagar os seus.
      </HelpText>
      <View style={styles.button}>
        <Button
          {...ids.setProps({ testID: 'open-privacy-policy', accessibilityLabel: 'Abrir o documento' })}
          label="Abrir o documento"
          fullWidth
          onPress={() => void open()}
        />
      </View>
    </HelpFrame>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 32, marginHorizontal: 16 } });
