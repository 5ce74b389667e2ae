// The bare page that the app's start is measured against: the same toolkit, one text.
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('bare', () => () => <Text testID="usable">Olá</Text>);
AppRegistry.runApplication('bare', { rootTag: document.getElementById('root') });
