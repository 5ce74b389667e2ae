import { DOUBLE_TAP } from '@zq-bc/design-system';
import { openAddress } from '@zq-bc/ports';
import { useWindowDimensions, View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { Body, Link } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { useClosePage } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

/** Says more about how the data are used. */
export function SchedulePrivacyNoticeModalPage() {
  const texts = Localized.strings.scheduleFlow.modals.privacyNoticeModal;
  const { height } = useWindowDimensions();
  const close = useClosePage();
  const openPolicy = () => {
    const brand = Container.get(EnvironmentService).getString('BRAND_NAME');
    openAddress(texts.link(brand));
  };
  return (
    <BottomSheet title={texts.title} maxHeight={height - 100} onClose={close}>
      <View style={{ padding: 32 }}>
        <Body type="grayDark">
          {texts.part1}
          <Link accessibilityRole="link" onPress={openPolicy}>
            {texts.part2}
          </Link>
          {texts.part3}
        </Body>
        <VSeparator height={24} />
        <Button.Pure expanded text={texts.button.close} debounce={DOUBLE_TAP} onTap={close} />
      </View>
    </BottomSheet>
  );
}
