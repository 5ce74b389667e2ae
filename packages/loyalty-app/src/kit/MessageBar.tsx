import type { ReactNode } from 'react';
import { View } from 'react-native';
import { HtmlContent } from './HtmlContent';
import { type IconName, type IconSource, KitIcon } from './KitIcon';
import { Touchable, type TouchableProps } from './Touchable';
import { styled, useThemeContext, ValuePx, type ZoltTheme } from './theme';

export interface MessageBarProps extends Omit<TouchableProps, 'children' | 'disabled'> {
  /** "neutral", "success", "warning" or "alert". */
  status?: string;
  /** The message, with markup. */
  text?: string;
  /** Stands after the message. */
  children?: ReactNode;
  icon?: IconSource;
  iconSize?: number;
  iconColor?: string;
  showIconNavigation?: boolean;
  disabled?: boolean;
}

type Look = [background: string, icon: IconName, size: number, color: string];

const looks = ({ greys, status }: ZoltTheme['colorsZolt']): Partial<Record<string, Look>> => ({
  neutral: [greys.grey2, 'info-circle', 20, greys.grey5],
  success: [status.successLight, 'check-circle', 20, status.success],
  warning: [status.cautionLight, 'exclamation-triangle', 20, status.caution],
  alert: [status.errorLight, 'times-circle', 24, status.error],
});

/** A hint across the screen's width, which may lead on. */
export function MessageBar({
  status = '',
  text,
  children,
  icon,
  iconSize = 24,
  iconColor,
  showIconNavigation = false,
  disabled = false,
  style,
  onPress,
  ...touchable
}: MessageBarProps) {
  const { colorsZolt } = useThemeContext().theme;
  const [background, statusIcon, statusSize = 0, statusColor] = looks(colorsZolt)[status] ?? [];
  const bar = [
    {
      width: '100%',
      minHeight: ValuePx(80),
      flexDirection: 'row',
      alignItems: 'center',
      paddingVertical: ValuePx(8),
      paddingLeft: ValuePx(16),
      paddingRight: ValuePx(8),
      backgroundColor: background,
    } as const,
    style,
  ];
  const content = (
    <>
      <IconArea>
        {icon ? (
          <KitIcon source={icon} size={ValuePx(iconSize)} color={iconColor} />
        ) : (
          statusIcon && <KitIcon source={statusIcon} size={ValuePx(statusSize)} color={statusColor} />
        )}
      </IconArea>
      {Boolean(text) && (
        <TextArea>
          <HtmlContent html={text ?? ''} />
        </TextArea>
      )}
      {children && <TextArea>{children}</TextArea>}
      {showIconNavigation && (
        <IconArea>
          <KitIcon source="chevron-right" size={ValuePx(20)} color={colorsZolt.greys.grey5} />
        </IconArea>
      )}
    </>
  );

  if (!onPress) {
    return (
      <View testID={touchable.testID} style={bar}>
        {content}
      </View>
    );
  }
  return (
    <Touchable
      android_disableSound={disabled}
      {...touchable}
      disabled={disabled}
      onPress={onPress}
      style={bar}
    >
      {content}
    </Touchable>
  );
}

const IconArea = styled(View)({ width: ValuePx(20), alignItems: 'center' });
const TextArea = styled(View)({ flex: 3, marginHorizontal: ValuePx(16) });
