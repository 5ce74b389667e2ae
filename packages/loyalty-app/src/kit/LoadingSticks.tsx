import { Text, View } from 'react-native';
import { Loading } from './Loading';
import { textScaling } from './Text';
import { styled, ValuePx } from './theme';

/** The programme's sign of waiting, in the middle of the room that is left. */
export const LoadingSticks = ({ label }: { label?: string }) => (
  <Center>
    <Loading />
    <Text {...textScaling} style={{ marginTop: ValuePx(16), textAlign: 'center' }}>
      {label}
    </Text>
  </Center>
);

const Center = styled(View)({ flex: 1, alignItems: 'center', justifyContent: 'center' });
