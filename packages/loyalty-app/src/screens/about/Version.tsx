/*
 * Shows the version, worded by whether the app stands alone or is embedded.
 */
import { isStandAlone, version } from '../../core/settings';
import { Text } from '../../kit/Text';

export const Version = () => (
  <Text style={{ padding: 16 }}>
    {isStandAlone() ? 'Aplicativo versão ' : 'Mini App Zolt versão '}
    {version}
  </Text>
);
