import { ListCell, SectionTitleCell } from '~/app/components/cell';
import { Spared } from '~/app/components/lazy-section';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { remoteConfigDefaults } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { ZoltProvider } from '~/app/loyalty';
import type { MenuSection } from './sections';
import { useNewTag } from './useNewTag';

/** The programmes and services for members. */
export function ListMenuZolt({ title, items }: MenuSection) {
  const [isNew, endTag] = useNewTag();
  const { automationTestId, zolt } = Localized.strings;
  if (!title || items.length === 0) return null;

  const isTagged = isNew && Container.get(ZoltProvider).getEnableZoltTagNew();
  return (
    <Spared>
      <SectionTitleCell text={title} accessibilityLabel={zolt.more.acessible.list + title} />
      {items.map(({ label, icon, open, isPrime, isZolt }) => (
        <ListCell
          key={label}
          leftThumb={`icon.custom.${icon}`}
          isPrime={isPrime}
          badge={isZolt ? isTagged : remoteConfigDefaults.enable_tag_new_menu_adherence}
          onTap={() => {
            endTag();
            open();
          }}
          {...addTestId(automationTestId.moreMenuPage.menuItem(label))}
        >
          {label}
        </ListCell>
      ))}
    </Spared>
  );
}
