/*
 * Shows the design system's button, action menu and icons across their styles. Two lists of style
 * names drive the loops: one for buttons with a label, one for those with an icon alone. Typing
 * both as ButtonStyleType makes the compiler reject a name the library doesn't know, though it
 * won't notice one left out.
 */
import { ActionMenu, Button, type ButtonStyleType, ICON_NAMES, Icon } from '@zq-bc/design-system';
import { View } from 'react-native';

const styleTypes: ButtonStyleType[] = [
  'primary',
  'secondary',
  'ghost',
  'conversion',
  'conversion-secondary',
  'conversion-ghost',
  'black',
  'black-secondary',
  'black-ghost',
  'subscription',
  'subscription-secondary',
  'subscription-ghost',
  'white',
  'white-secondary',
  'white-ghost',
];
/**
 * Kept apart from the labelled styles because these buttons get an icon and no label, so their
 * name has to come from accessibilityLabel.
 */
const iconOnly: ButtonStyleType[] = [
  'icon-only',
  'secondary-icon-only',
  'black-icon-only',
  'subscription-icon-only',
  'white-icon-only',
];
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;
/**
 * Puts a dark ground behind the white styles, which would be lost on a white page.
 * 'white-secondary' and 'white-icon-only' get #4E5161, while 'white-ghost' and 'primary' get
 * undefined and stay transparent.
 */
const ground = (styleType: string) => ({
  padding: 4,
  borderRadius: 8,
  backgroundColor: styleType.startsWith('white') && styleType !== 'white-ghost' ? '#4E5161' : undefined,
});

/**
 * The notification buttons run through 0, 3 and 12 to cover none, one digit and two digits. The
 * black-ghost button beside the icon-only loop is written by hand, because that style sits in the
 * labelled list yet is shown here with just an icon.
 */
export const buttons = {
  'Button in every style: at rest, disabled, loading': () => (
    <View style={{ gap: 4 }}>
      {styleTypes.map(styleType => (
        <View key={styleType} style={[row, ground(styleType)]}>
          <Button styleType={styleType} size="small" label="Comprar" />
          <Button styleType={styleType} size="small" label="Comprar" disabled />
          <Button styleType={styleType} size="small" label="Comprar" loading />
        </View>
      ))}
    </View>
  ),
  'Button with icons': () => (
    <View style={{ gap: 8 }}>
      <Button label="Anexar receita" iconName="zqicon-attach" fullWidth />
      <Button label="Abrir o aplicativo" iconName="zqicon-open" icon="step" styleType="secondary" fullWidth />
      <Button
        label="Ver endereços salvos perto de você neste momento"
        doubleIcon={{ leadingIcon: 'zqicon-location', step: 'zqicon-chevron-right' }}
        styleType="black-secondary"
      />
      <View style={row}>
        {iconOnly.map(styleType => (
          <View key={styleType} style={ground(styleType)}>
            <Button styleType={styleType} iconName="zqicon-dismiss" accessibilityLabel="Fechar" />
          </View>
        ))}
        <Button styleType="black-ghost" iconName="zqicon-dismiss" accessibilityLabel="Fechar" />
      </View>
      <View style={row}>
        {([0, 3, 12] as const).map(quantity => (
          <Button
            key={quantity}
            styleType="notification-with-quantity"
            quantity={quantity}
            accessibilityLabel={`Avisos: ${quantity}`}
          />
        ))}
        <Button styleType="notification" kind="basket" quantity={1} accessibilityLabel="Cesta" />
        <Button styleType="notification" kind="chat" quantity={1} accessibilityLabel="Conversa" />
        <Button styleType="notification" kind="mail" accessibilityLabel="Mensagens" />
      </View>
    </View>
  ),
  // The list is an array of groups, here two actions and then one, which gives the divider a
  // boundary to fall on.
  ActionMenu: () => (
    <ActionMenu
      withDivider
      list={[
        [
          { label: 'Editar', iconName: 'zqicon-edit' },
          { label: 'Excluir', iconName: 'zqicon-delete' },
        ],
        [{ label: 'Ajuda', iconName: 'zqicon-help-circle' }],
      ]}
    />
  ),
  // ICON_NAMES holds names without their prefix, so each symbol is put together here; a name
  // 'edit' would become 'zqicon-edit'.
  Icon: () => (
    <View style={row}>
      {ICON_NAMES.map(name => (
        <Icon key={name} symbol={`zqicon-${name}`} size="medium" colorName="colorContent700" />
      ))}
    </View>
  ),
};
