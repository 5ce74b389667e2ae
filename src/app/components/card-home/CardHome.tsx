import { Text, View } from 'react-native';
import { Localized } from '~/app/core/texts';
import type { AppTheme } from '~/app/core/theme';
import { styled } from '~/app/core/theme';
import { AssetImage } from '../asset-image';
import { Button } from '../button';
import { Touchable } from '../touchable';
import { styledText } from '../typography';

type Variant = 'cardPbm' | 'cardMyBenefits' | 'cardFrequentlyBuy';

interface CardHomeProps {
  /** Whose colours the card wears. */
  variant: Variant;
  /** Path of a picture. */
  image: string;
  title: string;
  subTitle: string;
  label: string;
  /** `frequentlyBuy` stands for the white pill. */
  typeButton?: 'frequentlyBuy';
  onTap: () => void;
}

/** A white pill on a coloured card. */
export const ButtonCard = ({ title, onTap }: { title: string; onTap: () => void }) => (
  <Pill onPress={onTap}>
    <PillText>{title}</PillText>
  </Pill>
);

/** Leads from the home page to one of the app's programmes. */
export const CardHome = ({ variant, image, title, subTitle, label, typeButton, onTap }: CardHomeProps) => (
  <Margin>
    <Frame variant={variant}>
      <Picture>
        <AssetImage value={image} style={{ width: '100%' }} />
      </Picture>
      <Panel variant={variant}>
        <View>
          <Title variant={variant} role="heading">
            {title}
          </Title>
          <SubTitle>{subTitle}</SubTitle>
        </View>
        {typeButton === 'frequentlyBuy' ? (
          <ButtonCard title={Localized.strings.components.cardFrequentlyBuy.button.label} onTap={onTap} />
        ) : (
          <Button.Primary small text={label} onTap={onTap} />
        )}
      </Panel>
    </Frame>
  </Margin>
);

const Pill = styled(Touchable)(({ border, color }) => ({
  width: 153,
  minHeight: 40,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: border.radiusXLarge,
  backgroundColor: color.white,
}));
const PillText = styledText('small', 'bold', { textAlign: 'center' });

const coloursOf = (theme: AppTheme, { variant }: { variant: Variant }) => theme[variant];

const Margin = styled(View)(({ spacing }) => ({ alignItems: 'center', padding: spacing.gutter }));
const Frame = styled(View)<{ variant: Variant }>((theme, look) => ({
  width: '100%',
  maxWidth: 370,
  minHeight: 190,
  overflow: 'hidden',
  borderRadius: theme.border.radiusSmall,
  backgroundColor: coloursOf(theme, look).backgroundColor,
}));
const PANEL = 204;
/** Beside the texts, also on narrow phones. */
const Picture = styled(View)({ position: 'absolute', left: PANEL + 4, right: 4, bottom: 4 });
const Panel = styled(View)<{ variant: Variant }>((theme, look) => ({
  width: PANEL,
  minHeight: 190,
  justifyContent: 'space-between',
  alignItems: 'flex-start',
  gap: 12,
  padding: 16,
  backgroundColor: coloursOf(theme, look).backgroundTextsColor,
}));
const Title = styled(Text)<{ variant: Variant }>((theme, look) => ({
  color: coloursOf(theme, look).titleColor,
  fontFamily: theme.fontFamily.primary.medium,
  fontSize: theme.fontSize.small,
  lineHeight: 20,
}));
const SubTitle = styledText('medium', 'bold', ({ cardPbm }) => ({ color: cardPbm.subTitleColor }));
