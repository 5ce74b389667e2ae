import { Button } from '@zq-bc/design-system';
import { type ScreenProps, useRefInject } from '@zq-bc/ports';
import type { HelpItem } from '@zq-bc-help/business-impl/contracts';
import { StyleSheet, View } from 'react-native';
import { HelpFrame } from '../components/HelpFrame';
import { HelpText } from '../components/HelpText';
import { HtmlView } from '../components/HtmlView';
import { helpDocument } from '../components/helpDocument';

/** One help text. A link may name a text that isn't there (any more). */
export function HelpWebViewScreen({ route }: ScreenProps<Partial<HelpItem>>) {
  const page = useRefInject('HelpController').getPage(route.params?.page ?? '');
  const theme = useRefInject('Theme');
  const bottomBar = useRefInject('BottomBarFactory');
  const help = useRefInject('HelpScreenNavigation');

  if (!page) {
    return (
      <HelpFrame>
        <View style={styles.missing}>
          <HelpText>Não encontramos esse assunto.</HelpText>
          <Button label="Ver todos os assuntos" onPress={() => help.navigate()} />
        </View>
      </HelpFrame>
    );
  }
  return (
    <View style={styles.screen}>
      <HtmlView html={helpDocument(theme, page)} title={page.title} />
      {bottomBar.get()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  missing: { alignItems: 'center', gap: 24, paddingVertical: 40 },
});
