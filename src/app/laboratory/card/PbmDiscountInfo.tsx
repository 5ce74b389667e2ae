import { Component } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { HBox, VSeparator } from '~/app/components/layout';
import { ModalComponent } from '~/app/components/modal';
import { Touchable } from '~/app/components/touchable';
import { Body, BodySecondary, H3 } from '~/app/components/typography';

const TITLE = 'Desconto de laboratório';
const NOTICE = 'Esse desconto pode sofrer alterações.';

/** Says that the price is the least that the programme takes off, and explains why. */
export class PbmDiscountInfo extends Component<object, { showDetailModal: boolean }> {
  override state = { showDetailModal: false };

  toogleTooltip = (showDetailModal: boolean) => (): void => this.setState({ showDetailModal });

  override render() {
    const close = this.toogleTooltip(false);
    return (
      <>
        <Touchable accessibilityRole="button" accessibilityLabel={NOTICE} onPress={this.toogleTooltip(true)}>
          <HBox vAlign="center" height={44}>
            <HBox.Item>
              <BodySecondary>{NOTICE}</BodySecondary>
            </HBox.Item>
            <AssetImage value="icon.atomic.info" size="xxsmall" />
          </HBox>
        </Touchable>
        <ModalComponent isVisible={this.state.showDetailModal} onClose={close} accessibilityLabel={TITLE}>
          <H3>{TITLE}</H3>
          <VSeparator small />
          <Body>
            O valor de desconto apresentado corresponde ao desconto mínimo oferecido pelo programa. Este valor
            de desconto pode alterar de acordo com os itens da cesta, a quantidade do produto e o CPF, cartão
            ou cupom informado.
          </Body>
          <VSeparator />
          <Button.Secondary expanded text="Entendi" onTap={close} />
        </ModalComponent>
      </>
    );
  }
}
