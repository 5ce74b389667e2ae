import { AppRegistry, Text, View } from 'react-native';
import { buildEnvironment } from '~/platform/buildEnvironment';

function Probe() {
  return (
    <View>
      <Text>{buildEnvironment.BRAND_NAME}</Text>
    </View>
  );
}
AppRegistry.registerComponent('main', () => Probe);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
