import { Announced, BRAND_TOKENS } from '@zq-bc/design-system';
import { View } from 'react-native';
import { styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { ImageButton } from './ImageButton';

const Badge = styled(View)({
  position: 'absolute',
  top: 15,
  left: 15,
  minWidth: 64,
  minHeight: 24,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: 8,
  borderRadius: 4,
  backgroundColor: BRAND_TOKENS.colorBackgroundDarker,
  pointerEvents: 'none',
});
const Pages = styledText('xSmall', 'regular', { color: BRAND_TOKENS.colorContentWhite });
const Zoom = styled(View)({
  position: 'absolute',
  right: 17,
  bottom: 65,
  borderRadius: 8,
  backgroundColor: hues.veil.document,
});
const Bar = styled(View)(({ color }) => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  backgroundColor: color.grayXDark,
}));

export const PageIndicator = ({ current, total }: { current: number; total: number }) => (
  <Badge>
    <Announced isChange>
      <Pages>{`${current} de ${total}`}</Pages>
    </Announced>
  </Badge>
);

interface ZoomControllerProps {
  onPlus: () => void;
  onMinus: () => void;
  plusDisabled: boolean;
  minusDisabled: boolean;
}

export const ZoomController = (props: ZoomControllerProps) => (
  <Zoom>
    <ImageButton
      icon="icon.atomic.plus"
      label={Localized.strings.stores.flyer.zoomIn}
      disabled={props.plusDisabled}
      onPress={props.onPlus}
    />
    <ImageButton
      icon="icon.atomic.minus"
      label={Localized.strings.stores.flyer.zoomOut}
      disabled={props.minusDisabled}
      onPress={props.onMinus}
    />
  </Zoom>
);

interface NavigationButtonsProps {
  onPrev: () => void;
  onNext: () => void;
  prevDisabled: boolean;
  nextDisabled: boolean;
}

export const NavigationButtons = (props: NavigationButtonsProps) => (
  <Bar>
    <ImageButton
      icon="icon.atomic.arrowUp"
      label={Localized.strings.stores.flyer.previous}
      disabled={props.prevDisabled}
      onPress={props.onPrev}
    />
    <ImageButton
      icon="icon.atomic.arrowDown"
      label={Localized.strings.stores.flyer.next}
      disabled={props.nextDisabled}
      onPress={props.onNext}
    />
  </Bar>
);
