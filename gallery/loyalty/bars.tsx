/*
 * Shows the loyalty kit's headers, tabs, avatar and chat button. Tabs and the toggle get small
 * wrappers with state so that they respond to presses; the headers are static, with handlers that
 * do nothing. All examples go through inKit before being exported.
 */
import {
  Avatar,
  ChatButton,
  Header,
  PartnerLogo,
  TabBar,
  Text,
  ToggleHeader,
} from '@zq-bc/loyalty-app/src/kit';
import { useState } from 'react';
import { View } from 'react-native';
import { inKit } from './inKit';

const noop = () => undefined;
/**
 * Shared by several headers; one spreads it and adds small, leaving the object itself unchanged.
 * The const assertion keeps the icon name literal.
 */
const back = { iconSource: 'chevron-left', onPress: noop } as const;

/**
 * The selected tab is remembered by its text, so two tabs with the same text would both look
 * active.
 */
function Tabs() {
  const [active, setActive] = useState('Recentes');
  return (
    <View role="tablist" style={{ flexDirection: 'row' }}>
      {['Recentes', 'Concluídas'].map(text => (
        <View key={text} style={{ flex: 1 }}>
          <TabBar text={text} active={text === active} onPress={() => setActive(text)} />
        </View>
      ))}
    </View>
  );
}

/**
 * The component gets the state and a press handler and holds neither; the new value comes from the
 * last render.
 */
function Toggle() {
  const [isOpen, setOpen] = useState(false);
  return <ToggleHeader state={isOpen} handlePress={() => setOpen(!isOpen)} />;
}

export const bars = inKit({
  // The headers differ in which slots are filled: centred or left title, one icon or two, or a
  // component in place of either. The long title is allowed two lines.
  Header: () => (
    <View style={{ gap: 8 }}>
      <Header
        titleCenter="Prêmios para trocar"
        iconLeft={back}
        iconRight={{ iconSource: 'search', onPress: noop }}
      />
      <Header
        titleCenter="Um título que não cabe em uma linha só, de tão comprido"
        numberOfTitleLines={2}
        iconLeft={back}
      />
      <Header titleLeft="Ajuda" iconRight={{ iconSource: 'times', onPress: noop }} />
      <Header
        iconLeft={{ ...back, small: true }}
        secondComponentLeft={() => <Text bold>zolt</Text>}
        componentRight={() => <PartnerLogo partnerName="calmitov" size={56} />}
      />
      <Header
        ComponentLeft={() => <Text bold>Camada larga</Text>}
        iconRight={{ iconSource: 'search', onPress: noop }}
      />
      <Header
        titleLeft="Início"
        doubleIconRight={{
          firstIcon: { iconSource: 'search', onPress: noop },
          secondIcon: { iconSource: 'bell', accessibilityLabel: 'Notificações', onPress: noop },
        }}
      />
    </View>
  ),
  'TabBar, ToggleHeader': () => (
    <View>
      <Tabs />
      <View role="tablist">
        <TabBar text="Bloqueada" active disabled />
      </View>
      <Toggle />
    </View>
  ),
  Avatar: () => <Avatar isTour />,
  ChatButton: () => <ChatButton position="top" />,
});
