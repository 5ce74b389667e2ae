import { NavButton, type SearchNavbarProps } from '~/app/components/header';
import { HSeparator } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { BackButton } from '../search/bar/BackButton';
import { SearchNavbar } from '../search/bar/SearchNavbar';

interface SelectionSearchBarProps extends SearchNavbarProps {
  term: string;
  /** Opens the filters; absent where there is nothing to filter. */
  onOpenFilters?: () => void;
}

/** Searches among an accelerator's products. */
export function SelectionSearchBar({ term, onOpenFilters, ...field }: SelectionSearchBarProps) {
  const { newHeader, asset } = useTheme();
  return (
    <SearchNavbar
      {...field}
      defaultValue={term}
      leftActions={<BackButton />}
      rightActions={
        <>
          {onOpenFilters && (
            <>
              <HSeparator width={4} />
              <NavButton
                icon={asset.navBar.filter}
                accessibilityLabel={Localized.strings.filterAndSort.buttonLabel}
                onTap={onOpenFilters}
              />
            </>
          )}
          <NavButton
            showProductQty
            icon={newHeader.cartIcon}
            accessibilityLabel="Acessar cesta de compras"
            onTap={() => Navigation.showModal('CartPage')}
          />
        </>
      }
    />
  );
}
