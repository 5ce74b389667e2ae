import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Illustrations } from '../kit/Illustrations';
import { KitIcon } from '../kit/KitIcon';
import { ScreenTitle } from '../kit/ScreenTitle';
import { useStatusBarColor } from '../kit/StatusBarProvider';
import { Text } from '../kit/Text';
import { useThemeContext } from '../kit/theme';

interface ResultBandProps {
  title: string;
  message?: string;
  hasFailed?: boolean;
}

/** The coloured head of a page that says how something has ended. */
export function ResultBand({ title, message, hasFailed = false }: ResultBandProps) {
  const { status, greys } = useThemeContext().theme.colorsZolt;
  const backgroundColor = hasFailed ? status.error : status.success;
  const colorName = hasFailed ? 'white' : 'secondary';
  useStatusBarColor(backgroundColor, hasFailed ? 'light-content' : undefined);
  return (
    <View
      style={{
        alignItems: 'center',
        gap: 16,
        paddingTop: 25,
        paddingHorizontal: 16,
        paddingBottom: 32,
        backgroundColor,
      }}
    >
      {hasFailed ? (
        <View style={{ padding: 12, borderRadius: 40, backgroundColor: greys.white }}>
          <KitIcon source="times" size={50} color={status.error} />
        </View>
      ) : (
        <Illustrations.Done width={161} height={133} />
      )}
      <ScreenTitle type="h3" bold align="center" colorName={colorName}>
        {title}
      </ScreenTitle>
      {message && (
        <Announced>
          <Text align="center" colorName={colorName}>
            {message}
          </Text>
        </Announced>
      )}
    </View>
  );
}
