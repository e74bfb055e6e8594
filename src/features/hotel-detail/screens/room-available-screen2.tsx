/*
 * Shows a month calendar for one room, with a mark per day, the searched stay highlighted and days
 * out of range disabled. Room, month, today and the guests of the search make up the request,
 * whose answer is turned into marks looked up by day. The picker's choice and the loaded room are
 * separate states: the choice becomes the loaded room when the picker closes, and that change
 * starts the request. Turning the month starts one directly.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { listMonths } from '@/components/calendar/month-list';
import { PickerInputTitle } from '@/components/pickers/picker-input-title';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { DAY_MS, localDay } from '@/core/helpers/stay';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';
import type { PickerItem } from '@/core/records/picker-item';
import { HotelAPI } from '@/core/services/hotel-api';
import { useRequest } from '@/core/services/use-request';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers, selectHotelDetail } from '@/core/store/hotel';
import { showDialog } from '@/platform/dialog';

import { dayMarks, monthRequest, roomItems, type DayMarks } from '../logic/availability';
import { AvailabilityDay } from '../parts/availability/availability-day';
import { AvailabilityLegend } from '../parts/availability/availability-legend';
import { MonthCalendar } from '../parts/availability/month-calendar';

/** Availability of a room, with its lowest prices per night. */
export function RoomAvailableScreen2({ route }: ScreenProps<HotelModalRoutes, 'RoomAvailableScreen2'>) {
  const page = useAppSelector(selectHotelDetail);
  // The stay's days are compared as text with the calendar's. Year, month and day stand in this
  // order with leading zeros, so text order is date order; both first and last day count as part
  // of the stay.
  const { firstDay, endDay, nightsText } = useAppSelector(selectHotelAccommodationDate);
  // Goes into the request and into the line under the room name, which uses the full guest text if
  // there are children and otherwise just the adults, such as '2 Yetişkin'.
  const customers = useAppSelector(selectHotelCustomers);
  const [today] = useState(() => localDay(new Date()));
  // Last day that is not disabled: 730 days, or twice 365, after today.
  const lastDay = localDay(Date.parse(today) + 730 * DAY_MS);
  const months = listMonths(today.slice(0, 7), 25);

  const items = roomItems(page);
  // The room that the marks are loaded for, at first the one from the route.
  const [roomId, setRoomId] = useState(route.params.roomTypeId);
  // The picker's current choice, which may be ahead of roomId while the picker is open.
  const [picked, setPicked] = useState<PickerItem>();
  // A choice in the picker wins, so the label changes at once; before any choice the route's room
  // is looked up in the list.
  const room = picked ?? items.find(({ value }) => value === roomId);
  // Opens at the month of the stay, so '2025-08-14' leads to '2025-08'. A stay outside the list
  // falls back to its first month.
  const [month, setMonth] = useState(() => months.find((one) => one === firstDay.slice(0, 7)) ?? months[0]!);
  const [marks, setMarks] = useState<DayMarks>({});
  const { isBusy, send } = useRequest();

  // An error clears the marks before the dialog appears, so those of an earlier request are not
  // taken for the answer to this one. As an effect event, it reads the current page and guests
  // without being started by their changes.
  const load = useEffectEvent(() =>
    send(
      (signal) =>
        HotelAPI.getRoomAvailability(monthRequest(page.hotel?.id ?? '', roomId, month, today, customers), signal),
      (answer) => setMarks(dayMarks(answer)),
      () => {
        setMarks({});
        showDialog('Hata', 'Oda müsaitlik bilgileri alınırken bir hata oluştu. Lütfen daha sonra tekrar deneyin.');
      },
    ),
  );
  // Runs on opening and whenever room or month changes; new guests alone start nothing.
  useEffect(() => load(), [roomId, month]);

  /** Opening the picker starts no request. */
  function changeRoom() {
    // Closed without a choice or with the room already loaded: the marks stay valid and are kept.
    if (!picked || picked.value === roomId) return;
    // The marks belong to the former room and have the same days as keys, so they would show under
    // the new room until its answer arrives.
    setMarks({});
    // This change is what starts the request, through the effect above. The picker's value may not
    // be a string, as roomId has to be.
    setRoomId(String(picked.value));
  }

  return (
    <Screen header={<NavigationBar testID="room-availability" title="Oda Müsaitlik Takvimi" hasBottomBorder />}>
      <View style={styles.lines}>
        <Text testID="room-availability-room" look="strong">
          {room?.label}
        </Text>
        <Text testID="room-availability-guests" look="caption">
          {`${customers.children ? customers.customersText : `${customers.adults} Yetişkin`}, ${nightsText} Toplam Fiyat`}
        </Text>
      </View>
      <PickerInputTitle
        testID="room-availability-room-type"
        title="Oda Tipi"
        placeholder="Oda Tipi Seçin"
        AngleMargin={8}
        items={items}
        selectedItem={room}
        onItemChange={setPicked}
        onClose={changeRoom}
      />
      <MonthCalendar
        months={months}
        month={month}
        onTurn={setMonth}
        isLoading={isBusy}
        renderDay={(day) => (
          <AvailabilityDay
            day={day}
            mark={marks[day]}
            isDisabled={day < today || day > lastDay}
            isInStay={day >= firstDay && day <= endDay}
          />
        )}
      />
      <AvailabilityLegend stayMark="•" />
      <Text>
        ** Müsatilik takvimi bilgi amaçlı olup, konaklama gün sayısına göre en düşük gecelik fiyatlar gösterilmektedir.
        Konaklama tarihine göre gecelik fiyatlar değişiklik gösterebilir
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({ lines: { gap: 2, marginTop: 16 } });
