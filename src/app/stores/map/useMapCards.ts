import { toMapPosition } from '@zq-bc/ports';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useTheme } from '~/app/core/theme';
import type { MapCamera, MapRegion } from '~/platform/map';
import { getStoresLocations, type PlacedStore } from './positions';

interface MapCardsOptions<Store> {
  stores: readonly Store[];
  /** The card chosen at first, and again when the stores change */
  cardIndex: number;
  /** How far the cards move from one to the next */
  step: number;
  /** The map leaves its camera alone meanwhile. */
  isPaused: boolean;
  onAutoMove?: () => void;
}

/** Keeps the chosen card, its pin and the camera together. */
export function useMapCards<Store extends PlacedStore>(options: MapCardsOptions<Store>) {
  const { stores, cardIndex, step, isPaused, onAutoMove } = options;
  const { spacing } = useTheme();
  const camera = useRef<MapCamera>(null);
  const cards = useRef<FlatList<Store>>(null);
  const [index, setIndex] = useState(cardIndex);
  const [isReady, setReady] = useState(false);

  /** Makes the card the chosen one and brings it into view. */
  const centralizeCard = (card: number, animated = false) => {
    setIndex(card);
    cards.current?.scrollToOffset({ offset: card * step, animated });
  };
  const centralizeMarker = (card: number) => {
    const place = toMapPosition(stores[card]?.location);
    if (!place) return;
    camera.current?.moveTo(place);
    onAutoMove?.();
  };
  const fitAllMarkers = () => {
    const { xLarge } = spacing;
    const margins = { top: 2 * xLarge, bottom: xLarge, left: xLarge, right: xLarge };
    camera.current?.fitTo(getStoresLocations(stores), margins);
  };
  const chooseFirst = useEffectEvent(() => {
    centralizeCard(cardIndex);
    centralizeMarker(cardIndex);
  });

  // Once the map is there, and whenever the stores are others. What was left out during a pause follows at its end.
  const content = JSON.stringify(stores);
  const resetMapState = useEffectEvent(fitAllMarkers);
  useEffect(() => {
    if (!isReady || isPaused || content === '[]') return;
    resetMapState();
    const timer = setTimeout(chooseFirst, 0);
    return () => clearTimeout(timer);
  }, [isReady, isPaused, content]);

  return {
    camera,
    cards,
    index,
    handleReady: () => setReady(true),
    /** A swipe came to rest: its card is the chosen one. */
    handleCardScroll(offset: number) {
      const card = Math.round(Math.round(offset) / Math.round(step));
      if (card === index) return;
      setIndex(card);
      centralizeMarker(card);
    },
    moveToRegion: (region: MapRegion) => camera.current?.moveToRegion(region),
    choose(card: number, animated = false) {
      centralizeCard(card, animated);
      centralizeMarker(card);
    },
  };
}
