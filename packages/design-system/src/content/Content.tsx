import { View } from 'react-native';
import { Button, type ButtonProps } from '../button/Button';
import { Icon } from '../icon/Icon';
import { Link, type LinkProps } from '../link/Link';
import { BasicText, getFontWeightOrFontStyle } from '../theme/BasicText';
import { styled } from '../theme/styled';

const SIZES = {
  title: { icon: 'large', button: 'medium' },
  subtitle: { icon: 'medium', button: 'small' },
} as const;

export interface ContentProps {
  text?: string;
  type?: keyof typeof SIZES;
  iconName?: string;
  buttonProps?: ButtonProps;
  linkProps?: LinkProps;
}

/** A heading with what belongs to it at its end. */
export function Content({ text, type = 'title', iconName, buttonProps, linkProps }: ContentProps) {
  const size = SIZES[type];
  return (
    <Row>
      <Heading>
        {iconName && <Icon symbol={iconName} size={size.icon} colorName="colorContent900" />}
        <HeadingText type={type} role="heading">
          {text}
        </HeadingText>
      </Heading>
      {buttonProps && <Button {...buttonProps} styleType="icon-only" size={size.button} />}
      {linkProps && <Link {...linkProps} size="small" variant="black" />}
    </Row>
  );
}

const Row = styled(View)(theme => ({
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacingInlineMicro,
}));

const Heading = styled(View)(theme => ({
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.spacingInlineMicro,
}));

const HeadingText = styled(BasicText)<{ type: keyof typeof SIZES }>((theme, { type }) => ({
  flexShrink: 1,
  fontSize: type === 'title' ? theme.fontSizeSmall : theme.fontSizeTiny,
  ...getFontWeightOrFontStyle({ fontWeight: theme.globalFontWeightBold }),
}));
