import { BRAND_TOKENS } from '@zq-bc/design-system';
import { Text, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { RadioFieldImage } from '~/app/components/radio-field';
import { Touchable, TouchableOpacityIcon } from '~/app/components/touchable';
import { Body, BodyBold } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { hues, styled, useTheme } from '~/app/core/theme';

interface TestCardOptionProps {
  /** The service's name */
  type: string;
  description?: string | null;
  tags: readonly string[];
  selected: boolean;
  onPressInfo: () => void;
  onPressRadio: () => void;
  /** The type of services that the page was opened for */
  cardType?: string;
  isFirstFeatured?: boolean;
}

/** Its first tag is the reason why most choose it. */
const FLU = 'Gripe tetravalente';

const Frame = styled(View)<{ selected: boolean }>(({ border, color, spacing }, { selected }) => ({
  marginHorizontal: spacing.medium,
  marginBottom: spacing.medium,
  borderWidth: border.width,
  borderRadius: border.radiusMedium,
  borderColor: selected ? color.brand.pure : BRAND_TOKENS.colorContent300,
  backgroundColor: color.white,
}));

const Choice = styled(Touchable)(({ spacing }) => ({ flexDirection: 'row', padding: spacing.medium }));

/** Stands over the end of the title and has a press of its own. */
const Info = styled(TouchableOpacityIcon)({ position: 'absolute', top: 4, right: 4 });

const Tags = styled(View)({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 });

const Tag = styled(Text)<{ isFeatured: boolean }>(({ color, fontFamily }, { isFeatured }) => ({
  paddingHorizontal: 8,
  paddingVertical: 4,
  borderRadius: 12,
  overflow: 'hidden',
  fontFamily: fontFamily.OpenSans.medium,
  fontSize: 12,
  color: isFeatured ? color.brand.pure : hues.softInk,
  backgroundColor: isFeatured ? color.brand.lightest : hues.quiet,
}));

/** A service to choose. */
export function TestCardOption(props: TestCardOptionProps) {
  const { type, description, tags, selected, onPressInfo, onPressRadio, cardType } = props;
  const { isFirstFeatured = cardType === 'covid_test' || type === FLU } = props;
  return (
    <Frame selected={selected}>
      <Choice
        accessibilityRole="radio"
        aria-checked={selected}
        accessibilityLabel={type}
        onPress={onPressRadio}
        {...addTestId(Localized.strings.automationTestId.scheduling.cardServiceType(type))}
      >
        <RadioFieldImage selected={selected} tint={useTheme().color.brand.pure} />
        <View style={{ flex: 1 }}>
          <BodyBold noGutter style={{ marginRight: 32 }}>
            {type}
          </BodyBold>
          {Boolean(description) && (
            <Body noGutter type="gray" style={{ marginTop: 4 }}>
              {description}
            </Body>
          )}
          {tags.length > 0 && (
            <Tags>
              {tags.map((tag, index) => (
                <Tag key={tag} isFeatured={index === 0 && isFirstFeatured}>
                  {tag}
                </Tag>
              ))}
            </Tags>
          )}
        </View>
      </Choice>
      <Info accessibilityLabel={Localized.strings.schedule.moreAbout(type)} onPress={onPressInfo}>
        <AssetImage value="icon.custom.registerStep1.TestCardInfo" size="xsmall" />
      </Info>
    </Frame>
  );
}
