import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { commonTheme, styled } from '~/app/core/theme';
import { NavButton } from '../header';

const Bar = styled(View)(({ spacing, iconSize }) => ({ width: 2 * spacing.gutter + iconSize.medium }));

/** The bar over the challenge; its button gives up. */
export const HeaderReCaptchaV2 = ({ onTap }: { onTap: () => void }) => (
  <Bar>
    <NavButton
      icon={commonTheme.asset.navBar.close}
      accessibilityLabel={Localized.strings.general.close}
      onTap={onTap}
    />
  </Bar>
);
