import { useRef } from 'react';
import { type HostInstance, Platform, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { captureException } from '~/app/core/logging';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { useHint } from '../hint/useHint';

interface EditAddressButtonProps {
  /** Place in the list. A hint points at the first one, until it has been seen. */
  position?: number;
  accessibilityLabel: string;
  onTap: () => void;
}

const SEEN = 'addressTooltipHasBeenSeen';
const EDIT = 'icon.custom.vatro-icon.zqicon-edit';

export function EditAddressButton({ position, accessibilityLabel, onTap }: EditAddressButtonProps) {
  const place = useRef<HostInstance>(null);
  const { title, description, close } = Localized.strings.form.address.toolTip;
  const storage = Container.get(LocalDataSource);
  useHint(place, position === 0, {
    isWanted: async () => !(await storage.get<boolean>(SEEN)),
    title,
    text: description,
    icon: EDIT,
    button: close,
    buttonLabel: Localized.strings.components.flashMessage.accessibilityLabelCloseButton,
    anchorLabel: accessibilityLabel,
    onAnchorTap: onTap,
    onClose: () => void storage.set(SEEN, true).catch(captureException),
  });

  return (
    <View ref={place} collapsable={false}>
      <TouchableOpacityIcon
        // Browsers know no such role.
        accessibilityRole={Platform.OS === 'web' ? 'button' : 'imagebutton'}
        accessibilityLabel={accessibilityLabel}
        onPress={onTap}
        {...addTestId(Localized.strings.automationTestId.iconEditAddress)}
      >
        <AssetImage value={EDIT} size="xsmall" type="primary" />
      </TouchableOpacityIcon>
    </View>
  );
}
