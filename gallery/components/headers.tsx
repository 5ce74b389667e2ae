import { TextInput, View } from 'react-native';
import {
  Header,
  headerParts,
  NavButton,
  type SearchHistoryOverlayProps,
  type SearchNavbarProps,
} from '~/app/components/header';
import { HeaderSearch } from '~/app/components/header/HeaderSearch';
import { LinkTextButton } from '~/app/components/link-button';
import { Body } from '~/app/components/typography';

/** Features lend the header its search; these play their parts here. */
function SampleNavbar({ placeholder, onFocus, onBlur, onValueChange, onSubmitEditing }: SearchNavbarProps) {
  return (
    <TextInput
      aria-label="Busca"
      placeholder={placeholder || 'Buscar'}
      onFocus={onFocus}
      onBlur={onBlur}
      onChangeText={onValueChange}
      onSubmitEditing={event => onSubmitEditing?.(event.nativeEvent.text)}
      style={{ height: 44, margin: 8, paddingHorizontal: 12, borderRadius: 8, backgroundColor: '#ECEDF2' }}
    />
  );
}

function SampleOverlay({ visible, searchTerm, onTapTerm }: SearchHistoryOverlayProps) {
  if (!visible) return null;
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <Body>Sugestões para "{searchTerm}"</Body>
      <LinkTextButton text="dipirona" onTap={() => onTapTerm('dipirona')} />
    </View>
  );
}

headerParts.setState({ SearchNavbar: SampleNavbar, SearchHistoryOverlay: SampleOverlay });

export const headers = {
  'Header with logo and cart': () => <Header showLogo showCart showShadowIOS />,
  'Header with the logo in the middle': () => <Header showLogo showCenterLogo />,
  'Header with search': () => (
    <View style={{ height: 320 }}>
      <Header showLogo showCart showSearch />
    </View>
  ),
  HeaderSearch: () => <HeaderSearch showSearch />,
  'NavButton with a badge': () => (
    <View style={{ flexDirection: 'row' }}>
      <NavButton icon="icon.custom.cart" showProductQty badge={9} />
      <NavButton icon="icon.custom.cart" showProductQty badge={12} />
    </View>
  ),
};
