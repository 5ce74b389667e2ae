import { useAnnouncement, useColumn } from '@zq-bc/design-system';
import { useShortMessage } from '@zq-bc/ports';
import { useEffect } from 'react';
import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { styledText } from '../typography';

const SHOWN_FOR = 4000;
const MARGIN = 16;

interface ToastProps {
  isVisible: boolean;
  title: string;
  /** A second line, for alerts. */
  subTitle?: string;
  alert?: boolean;
  /** Path of a picture before the text. */
  icon?: string;
  color?: string;
  height?: number;
  onClose: () => void;
}

/** A notice over its page. It asks to be closed after a while. */
export function Toast({ isVisible, title, subTitle, alert, icon, color, height, onClose }: ToastProps) {
  const { width } = useColumn();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a notice that comes into view gets its full time
  useEffect(() => {
    const timer = setTimeout(onClose, SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [onClose, isVisible]);

  const announced = useAnnouncement(isVisible ? title : undefined);

  if (!useShortMessage(isVisible)) return null;
  return (
    <ToastContainer
      {...announced}
      color={color}
      style={{ bottom: alert ? 16 : 40, width: width - 2 * MARGIN, height }}
    >
      {icon && <AssetImage value={icon} size="xsmall" type="white" />}
      <View style={{ flex: 1 }}>
        <Title>{title}</Title>
        {alert && subTitle && <Title>{subTitle}</Title>}
      </View>
      <CloseToastButton
        accessibilityLabel={Localized.strings.general.close}
        onPress={onClose}
        {...addTestId('close-toast-button')}
      >
        <AssetImage value="icon.custom.cancelCircle" size="xsmall" type="white" />
      </CloseToastButton>
    </ToastContainer>
  );
}

export const ToastContainer = styled(View)<{ color?: string }>((theme, { color }) => ({
  position: 'absolute',
  // Also over an invitation that floats there.
  zIndex: 20,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginHorizontal: MARGIN,
  paddingVertical: 8,
  paddingLeft: 18,
  paddingRight: 8,
  borderRadius: theme.border.radiusLarge,
  backgroundColor: color ?? theme.color.white,
}));

export const Title = styledText('small', 'medium', ({ color }) => ({
  marginLeft: 17.45,
  color: color.white,
  lineHeight: 16,
}));

export const CloseToastButton = styled(TouchableOpacityIcon)({});
