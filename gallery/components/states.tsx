/*
 * Shows app components in the states a screen can put them in: colour variants, on and off,
 * loading, failed and empty. Each titled entry lays out one group with literal props and keeps no
 * state, so what is on screen depends on those props and on whatever the components do themselves.
 * Handlers are a shared function that does nothing.
 */
import { View } from 'react-native';
import { Badge, NewBadge } from '~/app/components/badge';
import { BulletItem } from '~/app/components/bullet';
import { Card, CardZoltMechanic } from '~/app/components/card';
import { Loading, OverlayLoading } from '~/app/components/loading';
import { Placeholder, PlaceholderType } from '~/app/components/placeholder';
import { Shimmer } from '~/app/components/shimmer';
import { StatusIndicatorProgress } from '~/app/components/status-indicator-progress';
import { Switch } from '~/app/components/switch';
import { Tag } from '~/app/components/tag';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body } from '~/app/components/typography';

/**
 * Stands in wherever a handler is passed but the example has nothing to do. A switch given it
 * keeps the value written in its props, since no state here follows the change.
 */
const nothing = () => undefined;
/**
 * Without the const assertion flexDirection, flexWrap and alignItems would widen to string, which
 * the View style type rejects.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' } as const;

/**
 * The thumbnails cover a null uri, an icon name and a PNG data URI whose payload is no image, so
 * the paths without a picture stay visible. The freight cards go from a deadline of 0 without a
 * price, through 3 with 12.5, to one still loading, which has no price either. Placeholders come
 * from the values of PlaceholderType, so a new kind appears without an edit here; each value is
 * also the React key and must be unique.
 */
export const states = {
  'Badges, tags and bullets': () => (
    <View style={{ gap: 8 }}>
      <View style={row}>
        <Badge text="Padrão" />
        <Badge text="Assinatura" color="subscription" />
        <Badge text="Clube" color="lightest" />
        <Badge text="Novo" hexColor="#057D3B" isDS />
      </View>
      <View style={row}>
        <NewBadge color="defaultAddress">Padrão</NewBadge>
        <NewBadge color="subscription">Assinatura</NewBadge>
        <NewBadge color="adjustment">Ajustar</NewBadge>
      </View>
      <View style={row}>
        <Tag color="info" text="Em análise" />
        <Tag color="success" text="Entregue" />
        <Tag color="danger" text="Cancelado" />
      </View>
      <BulletItem bullet={{ image: 'icon.atomic.check', bgColor: '#057D3B' }} text="Pedido recebido" />
      <BulletItem bullet={{ text: '2' }} text="Em separação" />
      <BulletItem small text="A caminho" />
    </View>
  ),
  'Switch, card and thumbnails': () => (
    <View style={{ gap: 8 }}>
      <View style={row}>
        <Switch value onValueChange={nothing} />
        <Switch value={false} onValueChange={nothing} />
        <Switch value disabled />
      </View>
      <Card.Default shadowMargin>
        <Body>Um cartão</Body>
      </Card.Default>
      <View style={row}>
        <Thumbnail img={{ uri: null }} />
        <Thumbnail img="icon.custom.truck" size="small" />
        <Thumbnail img={{ uri: 'data:image/png;base64,broken' }} size="small" circle />
      </View>
    </View>
  ),
  'Cards: header, season, offer, freight, delivery': () => (
    <View style={{ gap: 12 }}>
      <Card bgColor shadowMargin hasHeader>
        <Card.Header subtitle="Para você" title="Ofertas da semana" icon="icon.custom.discount" />
      </Card>
      <Card bgColor>
        <Card.Header isBlackFriday title="Só hoje" icon="icon.custom.discount" />
      </Card>
      <Card.Killer>
        <Body>Um produto</Body>
      </Card.Killer>
      <CardZoltMechanic bgColor shadowMargin>
        <Body>O programa de pontos</Body>
      </CardZoltMechanic>
      <Card.Freight deadline={0} buyAndPickUp />
      <Card.Freight deadline={3} price={12.5} buyAndPickUp />
      <Card.Freight deadline={3} loading />
      <Card.Basic onTap={nothing}>
        <Body>Um aviso</Body>
      </Card.Basic>
      <Card.DeliveryMethod />
    </View>
  ),
  'While it loads': () => (
    <View style={{ gap: 16 }}>
      <Shimmer style={{ gap: 8 }}>
        <Shimmer.Circle />
        <Shimmer.Text minWidth={80} maxWidth={160} />
        <Shimmer.Box height={48} />
      </Shimmer>
      <Loading />
      <View style={row}>
        <StatusIndicatorProgress status="loading" />
        <StatusIndicatorProgress status="success" />
        <StatusIndicatorProgress status="error" />
      </View>
      <View style={{ height: 80 }}>
        <Body>Coberto enquanto carrega</Body>
        <OverlayLoading />
      </View>
    </View>
  ),
  'Placeholder of every kind': () => (
    <>
      {Object.values(PlaceholderType).map(type => (
        <Placeholder key={type} type={type} onTap={nothing} />
      ))}
    </>
  ),
};
