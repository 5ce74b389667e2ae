import { ListCell, SectionTitleCell } from '~/app/components/cell';
import { Spared } from '~/app/components/lazy-section';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import type { MenuSection } from './sections';

/** A part of the menu. One without entries is left out with its title. */
export function ListMenu({ title, items }: MenuSection) {
  const { menuItem } = Localized.strings.automationTestId.moreMenuPage;
  if (items.length === 0) return null;
  return (
    <Spared>
      {title && <SectionTitleCell text={title} />}
      {items.map(({ label, icon, open, showNewBadge }) => (
        <ListCell
          key={label}
          leftThumb={`icon.custom.${icon}`}
          badge={showNewBadge}
          onTap={open}
          {...addTestId(menuItem(label))}
        >
          {label}
        </ListCell>
      ))}
    </Spared>
  );
}
