import { ActivityIndicator } from 'react-native';
import { Localized } from '~/app/core/texts';
import { ThemeFlavor, useTheme } from '~/app/core/theme';

/** The large spinner in the brand's colour. */
export function Loading() {
  const { theme, color } = useTheme();
  const { red, green } = color.passwordRecovery;
  return (
    <ActivityIndicator
      size="large"
      color={theme === ThemeFlavor.CALMITOV ? red : green}
      accessibilityLabel={Localized.strings.general.loading}
    />
  );
}

export const SmallLoading = ({ isVisible }: { isVisible?: boolean }) => (isVisible ? <Loading /> : null);
