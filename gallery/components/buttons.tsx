import { View } from 'react-native';
import { Button, ButtonCenterIcon, ButtonExtended, FacebookButton } from '~/app/components/button';
import { LinkButton, LinkTextButton } from '~/app/components/link-button';

const nothing = () => undefined;
const column = { gap: 8 };
const row = { flexDirection: 'row', gap: 8, flexWrap: 'wrap' } as const;

const variants = Object.entries(Button).filter(([, Variant]) => typeof Variant === 'function');

export const buttons = {
  'Button: every variant, at rest, disabled, loading': () => (
    <View style={column}>
      {variants.map(([name, Variant]) => (
        <View key={name} style={row}>
          <Variant small noMinWidth text={name} onTap={nothing} />
          <Variant small noMinWidth text="Indisponível" disabled />
          <Variant small noMinWidth text="..." loading />
        </View>
      ))}
    </View>
  ),
  'Button: expanded, with icons, the offers look, the larger label': () => (
    <View style={column}>
      <Button.Primary expanded text="Finalizar compra" onTap={nothing} />
      <Button.Secondary expanded text="Anexar receita" smallImage="icon.custom.paperclip" onTap={nothing} />
      <Button.ZivoHome
        expanded
        zivoIcon
        text="Oferta ativada"
        smallImage="icon.atomic.check"
        onTap={nothing}
      />
      <Button.OnBoarding expanded increaseFontSize text="Vamos começar" onTap={nothing} />
      <FacebookButton expanded text="Entrar com Facebook" onTap={nothing} />
    </View>
  ),
  'ButtonCenterIcon and ButtonExtended': () => (
    <View style={column}>
      <View style={{ flexDirection: 'row' }}>
        <ButtonCenterIcon marginRight image="icon.custom.route" text="Rota" onTap={nothing} />
        <ButtonCenterIcon marginLeft marginRight image="icon.custom.flyer" text="Ofertas" onTap={nothing} />
        <ButtonCenterIcon marginLeft image="icon.custom.whatsapp" text="WhatsApp" onTap={nothing} />
      </View>
      <ButtonExtended image="icon.custom.route" text="Ver rota" description="1,2 km" onTap={nothing} />
      <ButtonExtended large image="icon.custom.route" text="Ver rota" description="A 1,2 km de você" />
    </View>
  ),
  'LinkButton and LinkTextButton': () => (
    <View style={column}>
      <LinkButton text="Ver produtos" onTap={nothing} />
      <LinkButton text="(11) 4004-0000" image="icon.custom.phone" onTap={nothing} />
      <LinkButton text="Ver todos os endereços" image="icon.atomic.chevronRight" imageOnRight expanded />
      <LinkButton text="Remover" alert noBold disableUnderline image="icon.custom.remove" />
      <LinkButton text="Ver oferta" activeOffers />
      <LinkButton text="Ver oferta" activeOffers isBonus />
      <LinkTextButton text="Limpar histórico" size="xSmall" onTap={nothing} />
    </View>
  ),
};
