import { NavButton, type SearchNavbarProps } from '~/app/components/header';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { SearchNavbar } from '../search/bar/SearchNavbar';

interface SelectionSearchBarProps extends SearchNavbarProps {
  term: string;
  /** Opens the filters; absent where there is nothing to filter. */
  onOpenFilters?: () => void;
}

/** Searches among an accelerator's products. The way back and the cart stand in the page's header above. */
export function SelectionSearchBar({ term, onOpenFilters, ...field }: SelectionSearchBarProps) {
  const { asset } = useTheme();
  return (
    <SearchNavbar
      {...field}
      isFloatingHeader
      defaultValue={term}
      rightActions={
        onOpenFilters && (
          <NavButton
            icon={asset.navBar.filter}
            accessibilityLabel={Localized.strings.filterAndSort.buttonLabel}
            onTap={onOpenFilters}
          />
        )
      }
    />
  );
}
