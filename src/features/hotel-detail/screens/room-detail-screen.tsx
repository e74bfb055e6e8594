/*
 * Shows one kind of room from the route's parameters, with a card for each of its prices. The
 * outer component sets the hotel look and the inner one reads its theme from there, which is why
 * they are two. Guests, nights and the chosen transfer come from the store, so the cards follow
 * it, while the room and its prices stay as they were handed over. Pressing a card leads either to
 * booking or to a call-back request.
 */
import { StyleSheet, View } from 'react-native';

import { Header } from '@/components/bars/header';
import { HotelLook, useHotelTheme } from '@/components/hotel-look';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { useCloseScreen } from '@/components/use-close-screen';
import { openCallBack } from '@/core/navigation/open-call-back';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { HotelRoom, RoomPrice } from '@/core/records/hotel-page';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectHotelAccommodationDate,
  selectHotelCustomers,
  selectHotelDetail,
  selectSelectedTransport,
} from '@/core/store/hotel';

import { startBooking } from '../actions/start-booking';
import { normalizeAttributes } from '../logic/room-attributes';
import { RoomPhotos } from '../parts/photos/room-photos';
import { RoomAttributes } from '../parts/rooms/room-attributes';
import { RoomDetailCard } from '../parts/rooms/room-detail-card';

type RoomDetailProps = ScreenProps<HotelModalRoutes, 'RoomDetailScreen'>;

/**
 * `useHotelTheme` has to be called below `HotelLook`, so the hooks live in `RoomDetail`. A missing
 * `isPremium` counts as false.
 */
export function RoomDetailScreen(props: RoomDetailProps) {
  return (
    <HotelLook isPremium={props.route.params.isPremium ?? false}>
      <RoomDetail {...props} />
    </HotelLook>
  );
}

/** A room's photos, attributes and, if opened from the hotel's page, its prices. */
function RoomDetail({ route }: RoomDetailProps) {
  // Without a gallery the photos are left out, without rooms there are no price cards, and a
  // missing reservation type books as 'hotel'.
  const { name, area, gallery = [], rooms = [], reservationType = 'hotel' } = route.params;
  const theme = useHotelTheme();
  const { closeByPress } = useCloseScreen();
  const { hotel } = useAppSelector(selectHotelDetail);
  const { customersText } = useAppSelector(selectHotelCustomers);
  const { nights } = useAppSelector(selectHotelAccommodationDate);
  const transport = useAppSelector(selectSelectedTransport);

  // Closing is handed to `startBooking` rather than done here, so that it can decide whether and
  // when the page closes around the booking.
  const reserve = (room: HotelRoom, price: RoomPrice) =>
    startBooking({ room, price, type: reservationType, isPremium: theme.isPremium }, closeByPress);

  // `!!area` keeps an area of 0 or an empty string from being rendered outside a `Text`, which
  // React Native rejects. A room without prices adds nothing to the list. Card keys join room and
  // price, as in `501-9001`, because one price id could occur in two rooms; a price without an id
  // uses its place in the room instead.
  return (
    <Screen
      isDark={theme.isPremium}
      backgroundColor={theme.backgroundColor}
      header={<Header testID="room-detail" text="Oda Özellikleri" />}
      contentStyle={styles.content}
    >
      <View>
        <Text testID="room-detail-name" role="heading" look="price" color={theme.textColor}>
          {name}
        </Text>
        {!!area && <Text color={theme.area}>{`${area} m²`}</Text>}
      </View>
      <RoomAttributes names={normalizeAttributes(route.params)} />
      {gallery.length > 0 && <RoomPhotos photos={gallery} />}
      {rooms.flatMap((room) =>
        room.prices?.map((price, index) => (
          <RoomDetailCard
            key={`${room.id}-${price.id ?? index}`}
            testID="room-detail"
            roomPrice={price}
            customersText={customersText}
            nights={nights}
            transport={transport}
            onReserve={() => reserve(room, price)}
            onCallBack={() => openCallBack(hotel?.name)}
          />
        )),
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { gap: 15 } });
