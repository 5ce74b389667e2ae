import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { type AppTheme, commonTheme, styled, useLargeText, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Badge } from '../badge';
import { HBox } from '../layout';
import { Touchable, type TouchableProps } from '../touchable';

export interface CellProps
  extends Pick<TouchableProps, 'activeOpacity' | 'accessible' | 'accessibilityLabel' | 'testID'> {
  children?: ReactNode;
  onTap?: () => void;
  leftThumb?: string;
  leftThumbColor?: string;
  /** Keeps the left icon's own colours. */
  isPrime?: boolean;
  rightThumb?: string;
  rightThumbOnPress?: () => void;
  isActive?: boolean;
  marginSmall?: boolean;
  badge?: boolean;
  small?: boolean;
  noGutter?: boolean;
  hideDivider?: boolean;
}

/** A row of a menu or a list. */
function CellRow({
  children,
  onTap,
  leftThumb,
  leftThumbColor,
  isPrime,
  rightThumb,
  rightThumbOnPress,
  isActive,
  marginSmall,
  badge,
  small,
  noGutter,
  hideDivider,
  ...pressable
}: CellProps) {
  const { color, iconSize, spacing } = useTheme();
  const isLarge = useLargeText();
  const newBadge = badge && (
    <Badge isDS text={Localized.strings.components.new} hexColor={commonTheme.color.flagNew} />
  );
  const iconStyle = { maxHeight: iconSize.large };
  const rightIcon = rightThumb && (
    <AssetImage
      value={rightThumb}
      type={isActive ? color.store.darkGray : color.secondary}
      style={{ ...iconStyle, marginLeft: spacing.medium }}
    />
  );
  // Gaps and divider are no views: phones pay for each, and menus have many rows.
  const frame = {
    paddingVertical: small ? spacing.small : spacing.medium,
    paddingHorizontal: noGutter ? 0 : spacing.medium,
    borderBottomWidth: hideDivider ? 0 : 1,
  };
  const content = (
    <>
      {leftThumb && (
        <AssetImage
          value={leftThumb}
          type={isPrime ? undefined : (leftThumbColor ?? color.secondary)}
          style={{ ...iconStyle, marginRight: spacing.medium }}
        />
      )}
      <HBox.Item vAlign="center">
        {children}
        {isLarge && newBadge}
      </HBox.Item>
      {newBadge && !isLarge && <HBox.BadgeItem wrap>{newBadge}</HBox.BadgeItem>}
      {rightThumbOnPress ? (
        <RightThumb
          accessibilityLabel={pressable.accessibilityLabel}
          testID="cell-component-touchableOpacity-button"
          style={{ marginTop: marginSmall ? -20 : 0 }}
          onPress={rightThumbOnPress}
        >
          {rightIcon}
        </RightThumb>
      ) : (
        rightIcon
      )}
    </>
  );
  // What a row that does nothing holds may still do something, so it isn't disabled.
  if (!onTap)
    return (
      <PlainRow testID={pressable.testID} style={frame}>
        {content}
      </PlainRow>
    );
  return (
    // A button may hold no other button.
    <PressableRow
      accessibilityRole={rightThumbOnPress ? undefined : 'button'}
      {...pressable}
      style={frame}
      onPress={onTap}
    >
      {content}
    </PressableRow>
  );
}

const row = ({ color }: AppTheme) =>
  ({
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    borderColor: color.grayLight,
    backgroundColor: color.white,
  }) as const;
const PlainRow = styled(View)(row);
const PressableRow = styled(Touchable)(row);

const RightThumb = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', minHeight: 44 });

/** A gap between the items of a cell's content. */
const Separator = styled(View)(({ spacing }) => ({ height: spacing.small }));

export const Cell = Object.assign(memo(CellRow), { Separator });
