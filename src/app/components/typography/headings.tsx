import { Text, type TextProps } from 'react-native';
import { styled } from '~/app/core/theme';
import { primaryFont, type TypographyProps, textSize } from './createText';
import { textColor } from './roles';

interface HeadingProps extends TypographyProps {
  titleFontSize?: number;
  noMarginTop?: boolean;
  paddingHorizontal?: number;
}

interface HeadingLook extends HeadingProps {
  level: 1 | 2 | 3 | 4 | 5;
  size: 'small' | 'medium' | 'xMedium' | 'xxMedium' | 'large';
  weight?: 'medium' | 'bold';
  highlight?: boolean;
}

/** A text that screen readers announce as a heading of its level. */
function LevelledText({ level, ...props }: TextProps & Pick<HeadingLook, 'level'>) {
  return <Text role="heading" {...{ 'aria-level': level }} {...props} />;
}

const Heading = styled(LevelledText)<HeadingLook>((theme, props) => {
  const gap = props.level > 1 || props.noGutter ? 0 : theme.spacing.xSmall;
  const ownColor = props.highlight ? theme.color.zivo.badgeText : theme.color.grayXDark;
  return {
    ...primaryFont(theme, props.weight ?? 'bold'),
    ...textSize(props.titleFontSize ?? theme.fontSize[props.size]),
    color: props.type ? textColor({ theme, type: props.type }) : ownColor,
    textAlign: props.center ? 'center' : undefined,
    marginTop: props.noMarginTop ? 0 : gap,
    marginBottom: props.mb ? theme.spacing.xSmall : gap,
    paddingHorizontal: props.paddingHorizontal,
  };
});

export const H1 = (props: HeadingProps) => <Heading level={1} size="xxMedium" {...props} />;
export const H2 = (props: HeadingProps) => <Heading level={2} size="xMedium" {...props} />;
/** Of the redesigned pages. */
export const NewH2 = (props: HeadingProps) => <Heading level={2} size="medium" {...props} />;
export const H3 = (props: HeadingProps) => <Heading level={3} size="medium" {...props} />;
export const H4 = (props: HeadingProps) => <Heading level={4} size="small" {...props} />;
export const H5 = (props: HeadingProps) => <Heading level={5} size="small" weight="medium" {...props} />;
export const Title = (props: HeadingProps) => <Heading level={1} size="large" {...props} />;
export const HDisplay = Title;
export const ModalTitle = (props: HeadingProps) => <Heading level={2} size="xMedium" center {...props} />;
export const TitleCheckoutSuccess = (props: HeadingProps) => (
  <Heading level={1} size="large" center {...props} />
);
export const TitleCancellation = H1;
export const HighlightH4 = (props: HeadingProps) => <Heading level={4} size="medium" highlight {...props} />;
export const HighlightH5 = (props: HeadingProps) => <Heading level={5} size="small" highlight {...props} />;
