import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Button } from './Button';
import { Illustrations } from './Illustrations';
import { Text } from './Text';
import { styled, ValuePx } from './theme';

export interface ErrorApiProps {
  /** Null leaves the line out, as an empty text does. */
  title?: string | null;
  subtitle?: string | null;
  hasButton?: boolean;
  buttonTitle?: string;
  buttonAction?: () => void;
  /** Of the request that failed. */
  status?: number | string;
}

/** Stands in place of what couldn't be loaded. */
export const ErrorApi = ({
  title = 'Erro inesperado 😵',
  subtitle = 'Estamos com instabilidade em nossos sistemas da Zolt, tente carregar o app novamente.',
  hasButton = false,
  buttonTitle = 'Carregar novamente',
  buttonAction,
}: ErrorApiProps) => (
  <Column>
    <Illustrations.ApiError />
    <Announced>
      <View style={{ width: '100%', alignItems: 'center' }}>
        {Boolean(title) && (
          <Text
            type="h3"
            align="center"
            role="heading"
            style={{ width: '75%', padding: 16, paddingBottom: 0 }}
          >
            {title}
          </Text>
        )}
        {Boolean(subtitle) && (
          <Text align="center" style={{ width: '100%', padding: 16 }}>
            {subtitle}
          </Text>
        )}
      </View>
    </Announced>
    {hasButton && (
      <View style={{ minWidth: '50%' }}>
        <Button text={buttonTitle} onPress={() => buttonAction?.()} />
      </View>
    )}
  </Column>
);

const Column = styled(View)({ alignItems: 'center', paddingVertical: ValuePx(16) });
