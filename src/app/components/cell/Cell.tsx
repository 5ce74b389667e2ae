import { memo, type ReactNode } from 'react';
import { Dimensions, View } from 'react-native';
import { commonTheme, styled, useLargeText, useTheme } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Badge } from '../badge';
import { DividerGray, HBox, VSeparator } from '../layout';
import { Touchable, type TouchableProps } from '../touchable';

const isNarrowScreen = Dimensions.get('window').width <= 384;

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
  const { color, iconSize } = useTheme();
  const isLarge = useLargeText();
  const newBadge = badge && <Badge isDS text="Novo" hexColor={commonTheme.color.flagNew} />;
  const iconStyle = { maxHeight: iconSize.large };
  const rightIcon = rightThumb && (
    <>
      <HBox.Separator />
      <AssetImage
        value={rightThumb}
        type={isActive ? color.store.darkGray : color.secondary}
        style={iconStyle}
      />
    </>
  );
  return (
    <CellStyled
      // A button may hold no other button.
      accessibilityRole={rightThumbOnPress || !onTap ? undefined : 'button'}
      {...pressable}
      disabled={!onTap}
      onPress={onTap}
    >
      <VSeparator small={small} />
      <HBox vAlign="center">
        {!noGutter && <HBox.Separator />}
        {leftThumb && (
          <>
            <HBox.Item wrap hAlign="flex-end" vAlign="center">
              <AssetImage
                value={leftThumb}
                type={isPrime ? undefined : (leftThumbColor ?? color.secondary)}
                style={iconStyle}
              />
            </HBox.Item>
            <HBox.Separator />
          </>
        )}
        <HBox.Item vAlign="center">
          {children}
          {isLarge && newBadge}
        </HBox.Item>
        {newBadge && !isLarge && <HBox.BadgeItem wrap={isNarrowScreen}>{newBadge}</HBox.BadgeItem>}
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
        {!noGutter && <HBox.Separator />}
      </HBox>
      <VSeparator small={small} />
      {!hideDivider && <DividerGray />}
    </CellStyled>
  );
}

const CellStyled = styled(Touchable)(({ color }) => ({ alignSelf: 'stretch', backgroundColor: color.white }));

const RightThumb = styled(Touchable)({ flexDirection: 'row', alignItems: 'center', minHeight: 44 });

/** A gap between the items of a cell's content. */
const Separator = styled(View)(({ spacing }) => ({ height: spacing.small }));

export const Cell = Object.assign(memo(CellRow), { Separator });
