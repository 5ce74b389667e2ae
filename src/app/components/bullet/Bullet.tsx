import { withSpokenPrefix } from '@zq-bc/design-system';
import { memo } from 'react';
import { View } from 'react-native';
import { type AppTheme, styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { HBox } from '../layout';
import { Body, BodySecondary } from '../typography';

export interface BulletProps {
  /** Path of a picture; a small bullet has no room for it. */
  image?: string;
  text?: string;
  small?: boolean;
  bgColor?: string;
}

export const BulletSize = ({ spacing }: AppTheme, small?: boolean) => (small ? spacing.small : spacing.large);
export const BulletSizeHalf = (theme: AppTheme, small?: boolean) => BulletSize(theme, small) / 2;

const BulletStyled = styled(View)<BulletProps>((theme, { small, bgColor }) => ({
  width: BulletSize(theme, small),
  height: BulletSize(theme, small),
  borderRadius: BulletSizeHalf(theme, small),
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: bgColor ?? theme.color.secondary,
}));

const BulletImageStyled = styled(AssetImage)(({ color }) => ({
  width: 16,
  height: 16,
  tintColor: color.white,
}));

/** A round mark with a picture or a short text. */
export const Bullet = memo(function Bullet({ image, text, small, bgColor }: BulletProps) {
  return (
    <BulletStyled small={small} bgColor={bgColor}>
      {image && !small && <BulletImageStyled value={image} />}
      {text && (!image || small) && <BodySecondary type="white">{text}</BodySecondary>}
    </BulletStyled>
  );
});

interface BulletItemProps {
  bullet?: BulletProps;
  small?: boolean;
  text?: string;
  /** Says what otherwise only the mark shows. */
  spokenPrefix?: string;
}

export const BulletItem = memo(function BulletItem(props: BulletItemProps) {
  const { bullet, small, text = '', spokenPrefix } = props;
  return (
    <HBox alignItems="center">
      <Bullet small={small} {...bullet} />
      <HBox.Separator small />
      <Body
        style={{ flexShrink: 1 }}
        {...(spokenPrefix ? withSpokenPrefix(spokenPrefix, text) : { children: text })}
      />
    </HBox>
  );
});
