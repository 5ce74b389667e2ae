import { AssetImage } from '~/app/components/asset-image';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { buttonColors, type StoreButtonType } from './storeButtons';

interface StoreActionButtonProps {
  type: Exclude<StoreButtonType, 'phone'>;
  storeName: string;
  /** The label beside the icon instead of below it */
  row: boolean;
  /** The only button: it has room for a longer label. */
  extended?: boolean;
  onPress: () => void;
}

const icons = {
  route: 'icon.custom.store.routeIcon',
  tabloid: 'icon.custom.store.brochure',
  mobile: 'icon.custom.store.whatsappIcon',
};

const Frame = styled(Touchable)<{ type: StoreButtonType; row: boolean }>(
  ({ color, spacing }, { type, row }) => ({
    flex: 1,
    minHeight: 56,
    flexDirection: row ? 'row' : 'column',
    alignItems: 'center',
    justifyContent: row ? 'flex-start' : 'center',
    paddingHorizontal: row ? spacing.medium : spacing.xSmall,
    gap: row ? spacing.small : 0,
    borderRadius: spacing.xSmall,
    backgroundColor: color.store[buttonColors[type]],
  }),
);

const Icon = styled(AssetImage)(({ color }) => ({
  width: 24,
  height: 24,
  tintColor: color.newSecondary2,
}));

const Label = styledText('small', 'medium', ({ color }) => ({
  flexShrink: 1,
  color: color.newSecondary2,
}));

/** One button under a store in the list or on its card. */
export function StoreActionButton({ type, storeName, row, extended, onPress }: StoreActionButtonProps) {
  const { storesList, automationTestId } = Localized.strings;
  const label = extended ? storesList.routeExtended : storesList[type];
  return (
    <Frame
      accessibilityLabel={`${label}: ${storeName}`}
      type={type}
      row={row}
      onPress={onPress}
      {...addTestId(automationTestId.buttonCallToAction(label))}
    >
      <Icon value={icons[type]} />
      <Label>{label}</Label>
      {extended && <Icon value="icon.custom.store.forward" style={{ marginLeft: 'auto' }} />}
    </Frame>
  );
}
