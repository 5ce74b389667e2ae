import { NavButton } from '~/app/components/header';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';

/** Leaves the page, at the left of a search bar. */
export function BackButton() {
  const { newHeader } = useTheme();
  const closePage = useClosePage();
  return (
    <NavButton
      icon={newHeader.backIcon}
      accessibilityLabel={Localized.strings.general.back}
      onTap={closePage}
    />
  );
}
