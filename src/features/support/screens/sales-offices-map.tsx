/*
 * Shows the placed offices of a list on a map and moves the camera whenever that list changes.
 * Offices without a position are left out. The first region is only a start; from then on an
 * effect steers the map through the ref shared with OfficeMap.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import type { MapHandle } from '@/platform/map/types';

import { openOutside } from '../actions/outside';
import {
  firstRegion,
  isPlaced,
  mapSearchAddress,
  middleOfTurkey,
  nameOnMap,
  type SalesOfficeEntry,
} from '../logic/sales-offices';
import { OfficeMap, titleCover } from '../parts/office-map';

const CALM_MS = 100;
const MOVE_MS = 250;
const MARGIN = 50;

/** Map of the offices in the list below, all in view. */
export function SalesOfficesMap({ offices }: { offices: SalesOfficeEntry[] }) {
  const map = useRef<MapHandle>(null);
  const window = useWindowDimensions();
  const placed = offices.filter(isPlaced);
  // Runs parallel to placed, so the same index finds an office and its point.
  const points = placed.map(({ latitude, longitude }) => ({ latitude, longitude }));
  // Computed once, on the first render; later lists move the camera instead.
  const [initialRegion] = useState(() => firstRegion(points, window));

  const covered = titleCover(window.width);

  // The move waits until the points have been calm for 100 ms. A change before that clears the
  // timer, so quick changes end in one move, and unmounting cancels it as well. With no points the
  // camera stays where it is.
  useEffect(() => {
    const [first, ...others] = points;
    if (!first) return;
    const timer = setTimeout(() => {
      // A single point has no extent to fit, so it gets a fixed span of 0.02 degrees. Several are
      // fitted with the title's strip given as covered, which is 8 + 160 = 168 for a window 400
      // wide.
      if (others.length) map.current?.fitTo(points, MARGIN, covered);
      else map.current?.animateTo({ ...first, latitudeDelta: 0.02, longitudeDelta: 0.02 }, MOVE_MS);
    }, CALM_MS);
    return () => clearTimeout(timer);
  }, [points, covered]);

  // The index in each id keeps markers apart even if two entries share an office id.
  return (
    <OfficeMap
      map={map}
      testID="sales-offices-map"
      title="Satış Ofislerimiz"
      initialRegion={initialRegion}
      offices={placed.map((office, index) => ({
        ...points[index]!,
        id: `${office.id}-${index}`,
        title: nameOnMap(office),
        testID: `sales-offices-map-marker-${index}`,
      }))}
      home={{ center: points[0] ?? middleOfTurkey, zoom: 5 }}
      onOpen={() => openOutside(mapSearchAddress(placed[0]))}
      style={styles.map}
    />
  );
}

const styles = StyleSheet.create({ map: { height: 200 } });
