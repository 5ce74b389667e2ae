import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { ValuePx } from '../../kit/theme';
import type { ScreenProps } from '../../routes/family';
import { Page } from '../../routes/Page';
import { pictures } from './pictures';

/** Says what has gone wrong with the PIN. Whoever opens it knows the way on. */
export const PINError = ({ route, navigation }: ScreenProps<{ message: string; onPress: () => void }>) => (
  <Page title="Senha de 4 dígitos" closes onLeave={() => navigation.navigate('Home')}>
    <View style={{ flex: 1, justifyContent: 'center', gap: 32, padding: 16 }}>
      <pictures.Failed height={ValuePx(130)} style={{ width: '100%' }} />
      <Announced>
        <Text type="h1" bold align="center" colorName="error">
          {route.params.message}
        </Text>
      </Announced>
      <Button text="Tentar novamente" onPress={() => route.params.onPress()} />
    </View>
  </Page>
);
