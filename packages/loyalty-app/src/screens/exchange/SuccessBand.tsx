import { View } from 'react-native';
import { Illustrations } from '../../kit/Illustrations';
import { useStatusBarColor } from '../../kit/StatusBarProvider';
import { Text } from '../../kit/Text';
import { useThemeContext } from '../../kit/theme';

/** The green head of a page that says that something has worked. */
export function SuccessBand({ title, message }: { title: string; message?: string }) {
  const { status } = useThemeContext().theme.colorsZolt;
  useStatusBarColor(status.success);
  return (
    <View
      style={{
        alignItems: 'center',
        gap: 16,
        paddingTop: 25,
        paddingHorizontal: 16,
        paddingBottom: 32,
        backgroundColor: status.success,
      }}
    >
      <Illustrations.Done width={161} height={133} />
      <Text type="h3" bold align="center" colorName="secondary" role="heading" aria-level={1}>
        {title}
      </Text>
      {message && (
        <Text align="center" colorName="secondary">
          {message}
        </Text>
      )}
    </View>
  );
}
