/*
 * Shows a drawing, the same for everyone, with the member's name centred below it.
 */
import { View } from 'react-native';
import { Illustrations } from '../../kit/Illustrations';
import { Text } from '../../kit/Text';
import { styled, ValuePx } from '../../kit/theme';
import { useUser } from '../../providers/UserProvider';

/** Whose account it is. */
export function Avatar() {
  // A missing or empty name becomes a space, which keeps the line's height, so nothing below moves
  // when the name arrives.
  const { ContactName } = useUser().user;
  return (
    <Column>
      <Illustrations.Avatar width={ValuePx(64)} height={ValuePx(64)} />
      <Text type="h4" align="center">
        {ContactName || ' '}
      </Text>
    </Column>
  );
}

const Column = styled(View)(theme => ({
  alignItems: 'center',
  gap: ValuePx(8),
  paddingHorizontal: 16,
  backgroundColor: theme.colorsZolt.greys.white,
}));
