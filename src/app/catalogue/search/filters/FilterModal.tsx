import { Announced, Window } from '@zq-bc/design-system';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

const SHOWN_FOR = 3000;

interface FilterModalProps {
  visible: boolean;
  onDismissModal: () => void;
}

/** Tells that a selection finds nothing, for a moment or until the customer closes it. */
export function FilterModal({ visible, onDismissModal }: FilterModalProps) {
  const dismiss = useEffectEvent(onDismissModal);
  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => dismiss(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [visible]);

  return (
    <Window
      aria-label={Localized.strings.general.notice}
      transparent
      visible={visible}
      animationType="fade"
      onRequestClose={onDismissModal}
    >
      <Place>
        <Announced>
          <Box>
            <AssetImage value="icon.custom.iconInformative" size="xsmall" type="white" />
            <Message>{Localized.strings.components.filterModal.textModal}</Message>
            <TouchableOpacityIcon
              accessibilityLabel={Localized.strings.general.close}
              onPress={onDismissModal}
            >
              <AssetImage value="icon.atomic.close" size="xsmall" type="white" />
            </TouchableOpacityIcon>
          </Box>
        </Announced>
      </Place>
    </Window>
  );
}

const Place = styled(View)(theme => ({ flex: 1, justifyContent: 'flex-end', padding: theme.spacing.gutter }));
const Box = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-evenly',
  paddingVertical: theme.spacing.small,
  borderRadius: theme.border.radiusMedium,
  backgroundColor: theme.redesignTheme.color.feedback.negative.medium,
}));
const Message = styledText('small', 'regular', ({ color }) => ({ width: 200, color: color.white }));
