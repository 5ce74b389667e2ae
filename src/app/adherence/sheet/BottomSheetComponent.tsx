import { Icon, TitleFocus, useLargeText } from '@zq-bc/design-system';
import { type ReactNode, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { BrandTheme } from '~/app/components/brand-theme';
import { DividerGray } from '~/app/components/layout';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { usePreventDoubleTap } from './usePreventDoubleTap';

interface BottomSheetComponentProps {
  title?: string;
  /** Called when the sheet was dragged down, or tapped beside. */
  onClose: () => void;
  /** In place of the close button */
  custom?: ReactNode;
  /** Leaves out the gap above the header. */
  closeButton?: boolean;
  /** Leaves out the line below the header. */
  withoutHeader?: boolean;
  disableDrag?: boolean;
  disableOverlayTap?: boolean;
  disableBounce?: boolean;
  children?: ReactNode;
}

/** The frame of the programme's sheets. It closes once. */
export function BottomSheetComponent(props: BottomSheetComponentProps) {
  const { title, onClose, custom, closeButton, withoutHeader, children, ...sheet } = props;
  const { height } = useWindowDimensions();
  const isLargeText = useLargeText();
  const { debounce } = usePreventDoubleTap();
  const closePage = useClosePage();
  const isActive = useRef(true);
  const closeOnce = (close: () => void) => {
    if (!isActive.current) return;
    isActive.current = false;
    close();
  };
  const header = (
    <View style={{ alignSelf: 'stretch' }}>
      {!closeButton && <View style={{ height: 4 }} />}
      <Header>
        {!isLargeText && <Corner />}
        {title ? (
          <TitleFocus>
            <Title role="heading">{title}</Title>
          </TitleFocus>
        ) : (
          <View style={{ flex: 1 }} />
        )}
        <Corner>
          {custom ?? (
            <TouchableOpacityIcon
              accessibilityLabel={Localized.strings.general.close}
              onPress={() => debounce(() => closeOnce(closePage))}
            >
              <Icon symbol="zqicon-dismiss" size="medium" colorName="colorContent900" />
            </TouchableOpacityIcon>
          )}
        </Corner>
      </Header>
      {!withoutHeader && <DividerGray />}
    </View>
  );
  return (
    <BrandTheme>
      <BottomSheet {...sheet} header={header} maxHeight={height * 0.9} onClose={() => closeOnce(onClose)}>
        {children}
      </BottomSheet>
    </BrandTheme>
  );
}

const Header = styled(View)({ flexDirection: 'row', alignItems: 'center', minHeight: 70 });
/** As wide on either side, so that the title stays in the middle. Large letters need the room. */
const Corner = styled(View)({ minWidth: 72, flexShrink: 1, alignItems: 'center' });
const Title = styledText('medium', 'bold', { flex: 1, paddingVertical: 8, textAlign: 'center' });
