import { View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { VSeparator } from '~/app/components/layout';
import { LinkTextButton } from '~/app/components/link-button';
import { ModalComponent } from '~/app/components/modal';
import { Body, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation, toBenefits } from '~/app/core/navigation';
import { AppPagePureComponent, type PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { BenviraProvider } from './state/BenviraProvider';

export interface BenviraModalParams {
  visible: boolean;
  onClose?: () => void;
}

const title = { center: true, titleFontSize: 20 } as const;

const OneAtATime = () => (
  <>
    <H1 {...title}>{Localized.strings.benvira.modal.alreadyActive}</H1>
    <VSeparator />
    <Body center>{Localized.strings.benvira.modal.oneAtATime}</Body>
  </>
);

/** Says how a benefit's lower prices are had, and leads to the customer's cards. */
export class BenviraModalClass extends AppPagePureComponent<PageProps<'BenviraModal'>> {
  private closeModal = (): void => {
    const { params, key } = this.props.route;
    params?.onClose?.();
    Navigation.close(key);
  };

  private goToBenviraCardListPage = (): void => {
    this.closeModal();
    toBenefits()?.();
  };

  override render() {
    const hasActiveCard = Container.get(BenviraProvider).hasActiveCard();
    return (
      <ModalComponent isVisible={this.props.route.params?.visible} onClose={this.closeModal}>
        <View style={{ minHeight: 350, alignItems: 'center', justifyContent: 'center' }}>
          <AssetImage value="image.custom.benviraModal" />
          <VSeparator height={32} />
          {hasActiveCard ? (
            <OneAtATime />
          ) : (
            <H1 {...title} type="secondary">
              {Localized.strings.benvira.modal.activateFirst}
            </H1>
          )}
          <VSeparator height={24} />
          <Button.Primary
            text={Localized.strings.benvira.modal.manage}
            onTap={this.goToBenviraCardListPage}
          />
          <VSeparator />
          <LinkTextButton
            text={
              hasActiveCard ? Localized.strings.benvira.modal.keep : Localized.strings.benvira.modal.later
            }
            onTap={this.closeModal}
          />
        </View>
      </ModalComponent>
    );
  }
}
