import { Window } from '@zq-bc/design-system';
import { ScrollView, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { VSeparator } from '~/app/components/layout';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { SacBold, SacDescription, SacTitle } from '../information/informationStyled';
import { SacAction } from '../information/SacAction';
import { ZoltModalAnimation } from './ZoltModalAnimation';

/** The sheet that explains the catalogue. */
const CATALOG = 2;

interface ZoltModalProps {
  isVisible: boolean;
  title: string;
  /** One paragraph: the second and the fourth piece are bold. */
  description: readonly (string | undefined)[];
  /** Celebrates above the title. */
  hasTopImage?: boolean;
  /** Shows the pictures of `image`, such as partners' logos. */
  hasImage?: boolean;
  image?: readonly string[];
  buttonText: string;
  /** Which message this is; 2 leads to the catalogue where there is one. */
  index?: number;
  onTouch: () => void;
  onShowCatalog?: () => void;
  onClose: () => void;
}

/** A short message of the programme over a dimmed screen. Its owner alone hides it. */
export function ZoltModal({ isVisible, title, description, image = [], ...props }: ZoltModalProps) {
  const { index, onTouch, onShowCatalog, onClose } = props;
  const press = (index === CATALOG && onShowCatalog) || onTouch;
  return (
    <Window
      transparent
      visible={isVisible}
      animationType="slide"
      aria-label={title}
      onRequestClose={() => onClose()}
    >
      <Ground accessibilityViewIsModal>
        <Sheet>
          <ScrollView contentContainerStyle={{ paddingTop: 64, paddingHorizontal: 16 }}>
            {props.hasTopImage && (
              <Top>
                <ZoltModalAnimation />
              </Top>
            )}
            <SacTitle role="heading">{title}</SacTitle>
            <SacDescription>
              {description.slice(0, 5).map((text, place) =>
                place % 2 ? (
                  // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text keep their order
                  <SacBold key={place}>{text}</SacBold>
                ) : (
                  text
                ),
              )}
            </SacDescription>
            <VSeparator small />
            {props.hasImage && (
              <ImageContainer>
                {image.map(value => (
                  <AssetImage key={value} value={value} size="medium" />
                ))}
              </ImageContainer>
            )}
            <VSeparator />
            <SacAction label={props.buttonText} onPress={press} />
          </ScrollView>
          <Close accessibilityLabel={Localized.strings.general.close} onPress={onClose}>
            <AssetImage value="icon.atomic.zolt.closeZolt" height={16} />
          </Close>
        </Sheet>
      </Ground>
    </Window>
  );
}

const Ground = styled(View)({ flex: 1, justifyContent: 'flex-end', backgroundColor: hues.veil.half });
const Sheet = styled(View)(({ color, cssShadow }) => ({
  maxHeight: '92%',
  borderTopLeftRadius: 16,
  borderTopRightRadius: 16,
  backgroundColor: color.white,
  ...cssShadow.default.both,
}));
const Close = styled(TouchableOpacityIcon)(({ color }) => ({
  position: 'absolute',
  top: 16,
  right: 16,
  backgroundColor: color.white,
}));
const Top = styled(View)({
  height: 176,
  marginBottom: 26,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
});
const ImageContainer = styled(View)({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'flex-start',
  rowGap: 16,
  columnGap: 32,
});
