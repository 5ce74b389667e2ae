import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { MenuItem } from '~/app/components/menu-item';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Container } from '~/app/core/container';
import {
  FlashMessageDuration,
  FlashMessageLayoutType,
  FlashMessageService,
  FlashMessageType,
} from '~/app/core/messages';
import { Navigation, useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { SubscriptionCartProvider } from '../cart/SubscriptionCartProvider';
import { editInPackage } from '../inPackage';
import type { SubscriptionFlowParams } from '../SubscriptionFlowParams';

function showDeleteToast(sku: string): void {
  const { deleteSuccessMessage, deleteErrorMessage } = Localized.strings.subscriptions.customizeBottomSheet;
  const isRemoved = Container.get(SubscriptionCartProvider).wasProductRemoved(sku);
  FlashMessageService.show({
    ...(isRemoved ? deleteSuccessMessage : deleteErrorMessage),
    type: isRemoved ? FlashMessageType.Success : FlashMessageType.Error,
    typeOfLayout: FlashMessageLayoutType.MODERN,
    messageDuration: FlashMessageDuration.Long,
  });
}

/** What can be done with a product of the cart that comes again: other dates, or no more of it. */
export function SubscriptionCustomizeBottomSheet(params: SubscriptionFlowParams) {
  const { handleActivatePbmDiscount, ...common } = params;
  const { product, navigationPage } = params;
  const cart = Container.get(SubscriptionCartProvider);
  const texts = Localized.strings.subscriptions.customizeBottomSheet;
  const closeSheet = useClosePage();

  function handleEdit() {
    if (!closeSheet()) return;
    const item = cart.getItem(product.skuString ?? '');
    if (editInPackage(params)) return;
    if (product.pbm && item?.cpfPbm) Navigation.navigate('CustomizeSubscriptionPbmPage', params);
    else Navigation.navigate('CustomizeSubscriptionPage', common);
  }
  async function handleDelete() {
    if (!closeSheet() || !product.sku) return;
    const sku = String(product.sku);
    await cart.deleteItemSubscriptionCart(sku);
    navigationPage();
    showDeleteToast(sku);
  }
  return (
    <View style={{ paddingBottom: 16, marginHorizontal: -16 }}>
      <Top>
        <MenuItem icon={texts.edit.icon} iconColor={texts.iconColor} onTap={handleEdit}>
          {texts.edit.label}
        </MenuItem>
        <TouchableOpacityIcon accessibilityLabel={Localized.strings.general.close} onPress={closeSheet}>
          <AssetImage value="icon.custom.closeDark" size="xsmall" type="black" />
        </TouchableOpacityIcon>
      </Top>
      <MenuItem icon={texts.delete.icon} iconColor={texts.iconColor} onTap={() => void handleDelete()}>
        {texts.delete.label}
      </MenuItem>
    </View>
  );
}

const Top = styled(View)({ flexDirection: 'row', justifyContent: 'space-between', marginBottom: 20 });
