import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { useCloseOnBack } from '~/app/components/header';
import { LinkButton } from '~/app/components/link-button';
import { Body, H2 } from '~/app/components/typography';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent } from '~/app/core/page';
import { Localized } from '~/app/core/texts';

function Question({ routeKey }: { routeKey: string }) {
  const texts = Localized.strings.form.address.bottomsheet;
  const closeWith = (event: string) => {
    const isFirst = Navigation.close(routeKey);
    if (isFirst) Container.get(AnalyticsService).sendEvent(event);
    return isFirst;
  };
  const goOn = () => void closeWith('editar_endereco_continuar');
  /** The form lies right beneath. */
  const leave = () => {
    if (closeWith('editar_endereco_sem_salvar')) Navigation.pop();
  };
  useCloseOnBack(true, goOn);
  return (
    <BottomSheet hideDragIndicator onClose={goOn}>
      <View style={{ alignItems: 'center', gap: 16, padding: 16 }}>
        <H2 center>{texts.exitWithoutSaving}</H2>
        <Body center>{texts.exit}</Body>
        <Button.CallToAction expanded text={texts.continue} onTap={goOn} />
        <LinkButton
          disableUnderline
          imageOnRight
          image="icon.atomic.chevronRight"
          iconSize={22}
          text={texts.doExitWithoutSaving}
          onTap={leave}
        />
      </View>
    </BottomSheet>
  );
}

/** Asks before an address is left without saving what was changed. */
export class AddressFormBottomSheet extends AppPageComponent {
  override render() {
    return <Question routeKey={this.props.route.key} />;
  }
}
