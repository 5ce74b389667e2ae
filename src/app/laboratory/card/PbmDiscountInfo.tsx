import { TitleFocus } from '@zq-bc/design-system';
import { Component } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { HBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Touchable } from '~/app/components/touchable';
import { Body, BodySecondary, H3 } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';

/** Says that the price is the least that the programme takes off, and explains why. */
export class PbmDiscountInfo extends Component<object, { showDetailModal: boolean }> {
  override state = { showDetailModal: false };

  toogleTooltip = (showDetailModal: boolean) => (): void => this.setState({ showDetailModal });

  override render() {
    const close = this.toogleTooltip(false);
    return (
      <>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={Localized.strings.pbm.discountInfo.subtitle}
          onPress={this.toogleTooltip(true)}
        >
          <HBox vAlign="center" height={44}>
            <HBox.Item>
              <BodySecondary>{Localized.strings.pbm.discountInfo.subtitle}</BodySecondary>
            </HBox.Item>
            <AssetImage value="icon.atomic.info" size="xxsmall" />
          </HBox>
        </Touchable>
        <ModalComponent
          isVisible={this.state.showDetailModal}
          onClose={close}
          accessibilityLabel={Localized.strings.pbm.discountInfo.title}
        >
          <TitleFocus>
            <H3>{Localized.strings.pbm.discountInfo.title}</H3>
          </TitleFocus>
          <VSeparator small />
          <Body>{Localized.strings.pbm.discountInfo.description}</Body>
          <VSeparator />
          <Button.Secondary expanded text={Localized.strings.general.understood} onTap={close} />
        </ModalComponent>
      </>
    );
  }
}
