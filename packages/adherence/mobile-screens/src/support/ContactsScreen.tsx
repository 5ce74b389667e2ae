import { Button } from '@zq-bc/design-system';
import { Frame, openAddress, useLoaded, useRefInject } from '@zq-bc/ports';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InformationRow } from './InformationRow';

function Way({ icon, text, children }: { icon: string; text: string; children: ReactNode }) {
  const borderColor = useRefInject('Theme').get('colors.globalBackground300');
  return (
    <View style={[styles.way, { borderColor }]}>
      <InformationRow icon={icon} text={text} />
      {children}
    </View>
  );
}

/** The programme's phone line and mailbox. */
export function ContactsScreen() {
  const controller = useRefInject('ContactController');
  const { data: email } = useLoaded(() => controller.getEmail());
  const { data: phone } = useLoaded(() => controller.getPhone());
  return (
    <Frame title="Nossos contatos">
      <Way
        icon="zqicon-headphone"
        text="O atendimento por telefone é realizado de segunda a sábado, das 08h às 21h."
      >
        <Button
          fullWidth
          label={`Ligar para ${phone?.label ?? ''}`}
          disabled={!phone}
          onPress={() => openAddress(`tel:${phone?.content}`)}
        />
      </Way>
      <Way icon="zqicon-mail" text="Você também pode entrar em contato enviando um e-mail para a gente.">
        <Button
          fullWidth
          label="Enviar e-mail"
          disabled={!email}
          onPress={() => openAddress(`mailto:${email?.content}`)}
        />
      </Way>
    </Frame>
  );
}

const styles = StyleSheet.create({ way: { gap: 16, padding: 16, borderWidth: 1, borderRadius: 8 } });
