import { Pressable, type PressableProps } from 'react-native';
import { Icon } from '../icon/Icon';
import { BasicText } from '../theme/BasicText';
import { capitalize } from '../theme/colors';
import type { Theme } from '../theme/getTheme';
import { styled } from '../theme/styled';
import { useTokens } from '../theme/ThemeProvider';

type CardCategoryStyle = 'home' | 'search';

export interface CardCategoryProps extends Pick<PressableProps, 'onPress' | 'accessibilityLabel' | 'testID'> {
  /** A tile for a row of categories, or a wider one for a grid of them. */
  styleType?: CardCategoryStyle;
  /** A colour word of the tag palette. The back end names it, so an unknown one gives the brand's colour. */
  color?: string;
  label: string;
  icon?: { name: string };
}

/** Lets a word that is too long for its tile break between syllables, with a hyphen. */
const withBreaks = (label: string) =>
  label.replace(/\S{14,}/g, word =>
    word.replace(/([aeiouáâãéêíóôõú])(?=[b-df-hj-np-tv-z][aeiouáâãéêíóôõú])/gi, '$1\u00ad'),
  );

export function CardCategory({
  styleType = 'home',
  color = '',
  label,
  icon,
  accessibilityLabel = label,
  ...pressable
}: CardCategoryProps) {
  const theme = useTokens() as Theme & Record<string, string>;
  const word = capitalize(color);
  return (
    <Tile
      {...pressable}
      role="button"
      accessibilityLabel={accessibilityLabel}
      styleType={styleType}
      style={{ backgroundColor: theme[`colorTag${word}100`] ?? theme.colorBrand100 }}
    >
      <Icon
        symbol={icon?.name ?? 'zqicon-default'}
        size="large"
        color={theme[`colorTag${word}700`] ?? theme.colorBrand500}
      />
      <Label numberOfLines={3} styleType={styleType}>
        {withBreaks(label)}
      </Label>
    </Tile>
  );
}

const Tile = styled(Pressable)<{ styleType: CardCategoryStyle }>((theme, { styleType }) => ({
  flexDirection: styleType === 'home' ? 'column' : 'row',
  alignItems: 'center',
  justifyContent: styleType === 'home' ? 'center' : 'flex-start',
  gap: theme.spacingStackMicro,
  width: '100%',
  minHeight: styleType === 'home' ? 120 : 72,
  paddingVertical: theme.spacingInsetMicro,
  paddingHorizontal: theme.spacingInlineNano,
  borderRadius: theme.borderRadiusRounded,
}));

const Label = styled(BasicText)<{ styleType: CardCategoryStyle }>((theme, { styleType }) => ({
  flexShrink: 1,
  minWidth: 0,
  textAlign: styleType === 'home' ? 'center' : 'left',
  fontSize: theme.fontSizeNano,
  fontWeight: theme.fontWeightMedium,
}));
