import { memo, type ReactNode } from 'react';
import { type TextStyle, View } from 'react-native';
import { type AppTheme, styled, useTheme } from '~/app/core/theme';
import { LinkButton } from '../link-button';
import { Shimmer } from '../shimmer';
import { H2, Price } from '../typography';
import { DL } from './DL';

interface RowOptions {
  /** The texts of the product page. */
  isNewLayout?: boolean;
  isLoading?: boolean;
  /** Marks a saving. */
  isPositive?: boolean;
  /** Its link can't be tapped. */
  disabled?: boolean;
}

/** A row with a `price` shows that; one with `onTap` a link; any other its description. */
export interface DefinitionItem extends RowOptions {
  title: string;
  description?: string;
  price?: string;
  onTap?: () => void;
  freightByClientType?: string;
  accessible?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

interface DefinitionListProps extends RowOptions {
  title?: string;
  items: readonly DefinitionItem[];
  /** Says something above a row, such as why its freight is free. */
  checkTagfreight?: (freightByClientType?: string) => ReactNode;
}

const LONGEST_TITLE = 24;
const shorten = (title: string) => (title.length > LONGEST_TITLE ? `${title.slice(0, 22)}...` : title);

const textStyle = ({ color, fontFamily, fontHeight, fontSize }: AppTheme, row: RowOptions): TextStyle => ({
  ...(row.isNewLayout && {
    lineHeight: fontHeight.medium,
    fontFamily: fontFamily.OpenSans.medium,
    fontSize: fontSize.zivo.medium,
    letterSpacing: 0.5,
    color: color.store.gray,
  }),
  ...(row.isPositive && { color: color.greenDark }),
});

function Value({ item }: { item: DefinitionItem }) {
  const { accessible, accessibilityLabel, testID, description, onTap } = item;
  const style = textStyle(useTheme(), item);
  const named = { accessible, accessibilityLabel, testID };
  if (item.price) return <Price {...named}>{item.price}</Price>;
  if (onTap) {
    return (
      <AtEnd>
        <LinkButton {...named} text={description} onTap={onTap} disabled={item.disabled} />
      </AtEnd>
    );
  }
  if (!item.isLoading) {
    return (
      <DL.DD {...named} style={style}>
        {description ?? ''}
      </DL.DD>
    );
  }
  return (
    <AtEnd>
      <Shimmer.Text height={19} minWidth={50} maxWidth={60} />
    </AtEnd>
  );
}

/** Rows of a title and its value, as summaries have them. It brings no side gutters. */
export const DefinitionList = memo(function DefinitionList({
  title,
  items,
  checkTagfreight,
  ...options
}: DefinitionListProps) {
  const theme = useTheme();
  return (
    <View>
      {title && <H2>{title}</H2>}
      {items.map(own => {
        const item = { ...options, ...own };
        const isPlain = !item.price && !item.onTap;
        return (
          <View key={item.title}>
            {isPlain && checkTagfreight?.(item.freightByClientType)}
            <DL>
              <Title style={textStyle(theme, item)}>{isPlain ? shorten(item.title) : item.title}</Title>
              <Value item={item} />
            </DL>
          </View>
        );
      })}
    </View>
  );
});

const Title = styled(DL.DT)(theme => ({ flexGrow: 1, fontFamily: theme.fontFamily.primary.bold }));
const AtEnd = styled(View)({ flexGrow: 1, alignItems: 'flex-end' });
