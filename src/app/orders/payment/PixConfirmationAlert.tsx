import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Body2, H1 } from '~/app/components/typography';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { AppPageComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';

export interface PixAlertParams {
  visible?: boolean;
  onClose?: () => void;
  origin?: string;
}

/** Says that an instant payment hasn't arrived yet. */
export class PixConfirmationAlert extends AppPageComponent<PageProps<PixAlertParams>, { visible: boolean }> {
  override state = { visible: this.props.route.params?.visible ?? false };

  override render() {
    const { title, description, buttonText } = Localized.strings.components.pix.confirmationAlert;
    return (
      <ModalComponent isVisible={this.state.visible} onClose={this.close}>
        <View style={{ paddingHorizontal: 18 }}>
          <H1>{title}</H1>
          <VSeparator height={24} />
          <Body2>{description}</Body2>
          <VSeparator height={24} />
          <Button.Primary expanded text={buttonText} onTap={this.close} />
        </View>
        <VSeparator height={24} />
      </ModalComponent>
    );
  }

  private close = (): void => {
    const { key, params } = this.props.route;
    Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.FEEDBACK.MODAL.CLICK, {
      click: 'x_button_click',
    });
    params?.onClose?.();
    this.setState({ visible: false });
    Navigation.close(key);
  };
}
