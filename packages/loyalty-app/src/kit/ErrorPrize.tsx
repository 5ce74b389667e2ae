import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Illustrations } from './Illustrations';
import { Text } from './Text';
import { styled } from './theme';

/** Says that no reward was found. */
export const ErrorPrize = ({ label = '' }: { label?: string }) => (
  <Column>
    <Illustrations.NoPrize />
    <Divider />
    {Boolean(label) && (
      <Announced>
        <Text align="center" colorName="grey5" style={{ width: '75%' }}>
          {label}
        </Text>
      </Announced>
    )}
  </Column>
);

const Column = styled(View)({ alignItems: 'center', paddingVertical: 16 });
const Divider = styled(View)(theme => ({
  width: '75%',
  height: 5,
  marginBottom: 12,
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
