import { View } from 'react-native';
import { Header, HeaderSearch, NavButton } from '~/app/components/header';

export const headers = {
  'Header with logo and cart': () => <Header showLogo showCart showShadowIOS />,
  'Header with the logo in the middle': () => <Header showLogo showCenterLogo />,
  HeaderSearch: () => <HeaderSearch showSearch />,
  'NavButton with a badge': () => (
    <View style={{ flexDirection: 'row' }}>
      <NavButton icon="icon.custom.cart" showProductQty badge={9} />
      <NavButton icon="icon.custom.cart" showProductQty badge={12} />
    </View>
  ),
};
