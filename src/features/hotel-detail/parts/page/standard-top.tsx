/*
 * Draws the upper part of a hotel's page: a photo slider carrying the caller's children, a notice
 * for hotels in Cyprus, and the name with its way to the map. Presses and the layout of the name
 * go straight to the caller's callbacks, so no state is kept here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { KktcInfoCard } from '@/components/hotel/kktc-info-card';
import { PhotoSlider } from '@/components/product-page/photo-slider';
import { getURI } from '@/core/helpers/photos';
import type { HotelDetailData } from '@/core/records/hotel-page';

import { isInCyprus } from '../../logic/page-data';

import { HotelName } from './hotel-name';

export interface PageTopProps {
  hotelDetail: HotelDetailData;
  onGallery: () => void;
  onMap: () => void;
  /** Opens the page about premium hotels. */
  onPremium: () => void;
  /** Reports where the name ends. */
  onNameLayout: (event: LayoutChangeEvent) => void;
  /** Favourite and share buttons. */
  children: ReactNode;
}

/**
 * An upper limit: of twelve photos the first five are shown, of three all three.
 */
const PHOTOS = 5;
const PHOTO_STAYS_MS = 3000;

export function StandardTop({ hotelDetail, onGallery, onMap, onNameLayout, children }: PageTopProps) {
  const { hotel, sliders, cyprusAlert } = hotelDetail;
  // The notice needs both a hotel in Cyprus and an alert to show, since the card is built from
  // that alert.
  return (
    <>
      {!!sliders?.length && (
        <PhotoSlider
          testID="hotel-detail"
          photos={sliders.slice(0, PHOTOS).map(({ dynamicURL }) => getURI(dynamicURL))}
          turnsEvery={PHOTO_STAYS_MS}
          onPress={onGallery}
        >
          {children}
        </PhotoSlider>
      )}
      {isInCyprus(hotelDetail) && cyprusAlert && (
        <View style={styles.alert}>
          <KktcInfoCard alert={cyprusAlert} />
        </View>
      )}
      <HotelName name={hotel?.name} onMap={onMap} onLayout={onNameLayout} />
    </>
  );
}

const styles = StyleSheet.create({ alert: { paddingHorizontal: 16 } });
