/*
 * Shows a month calendar of availability for one room type, with pickers for room and month. Room
 * list and prices come from the hotel detail in the store; the days come from a request that runs
 * on opening and whenever room or month changes. The answer is kept as a list of days, from which
 * the status of each calendar cell is worked out during rendering.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from '@/components/bars/header';
import { listMonths } from '@/components/calendar/month-list';
import { PickerInput } from '@/components/pickers/picker-input';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { devLog } from '@/core/helpers/dev-log';
import { localDay, nightsBetween } from '@/core/helpers/stay';
import type { RoomAvailabilityDay } from '@/core/records/room-availability';
import { HotelAPI } from '@/core/services/hotel-api';
import { useRequest } from '@/core/services/use-request';
import { useAppSelector } from '@/core/store/hooks';
import { selectHotelAccommodationDate, selectHotelCustomers, selectHotelDetail } from '@/core/store/hotel';

import { boardItems, roomDayStatus } from '../logic/availability';
import { AvailabilityDay } from '../parts/availability/availability-day';
import { AvailabilityLegend } from '../parts/availability/availability-legend';
import { MonthCalendar } from '../parts/availability/month-calendar';

/** Availability of all rooms, without given guests. */
export function RoomAvailableScreen() {
  const page = useAppSelector(selectHotelDetail);
  const { firstDay, endDay } = useAppSelector(selectHotelAccommodationDate);
  const { children } = useAppSelector(selectHotelCustomers);
  // Fixed for the life of the screen, so month list and day status do not shift if midnight passes
  // meanwhile.
  const [today] = useState(() => localDay(new Date()));
  const months = listMonths(today.slice(0, 7), 25);

  const items = boardItems(page);
  // Undefined if the page has no rooms; no request is sent then.
  const [roomId, setRoomId] = useState(items[0]?.value);
  const [month, setMonth] = useState(months[0]!);
  const [days, setDays] = useState<RoomAvailabilityDay[]>([]);
  const { isBusy, send } = useRequest();

  // As an effect event it sees the page, room and month of the latest render, without the page
  // having to be a dependency that starts a request.
  const load = useEffectEvent(() => {
    if (!roomId) return;
    // Turns the month into slashed dates: '2025-03' gives '2025/03/01' and '2025/03/25'.
    const [checkInDate, checkOutDate] = ['01', '25'].map((day) => `${month.replace('-', '/')}/${day}`) as [
      string,
      string,
    ];
    // The constant assertion keeps fullFill as the literal true instead of widening it to boolean.
    const request = {
      hotelId: page.hotel?.id ?? '',
      roomTypeId: roomId,
      checkInDate,
      checkOutDate,
      fullFill: true,
    } as const;
    send(
      (signal) => HotelAPI.getRoomAvailability(request, signal),
      (answer) => {
        // The answer may be a bare array or an object. Only an object with data replaces the days;
        // otherwise, and after an error, the former ones stay.
        if (!Array.isArray(answer) && answer.data) setDays(answer.data);
      },
      (error) => devLog('Takvim verisi alınamadı', error),
    );
  });
  // Runs once on opening and then for each new room or month.
  useEffect(() => load(), [roomId, month]);

  // The chosen id is a string while the page's may be a number, so 501 has to become '501' to
  // match.
  const room = page.calculateHotelPrice?.rooms?.find(({ id }) => String(id) === roomId);
  const price = room?.prices?.[0];
  // Adults come from the room's first price and children from the search, with 0 children left
  // out: '2 Yetişkin' or '2 Yetişkin, 1 Çocuk'.
  const guests = `${price?.adult ?? 0} Yetişkin${children ? `, ${children} Çocuk` : ''}`;
  return (
    <Screen header={<Header testID="room-available" text="Oda Müsaitlik Takvimi" />}>
      <Text look="strong">{`${room?.name ?? ''} - ${price?.concept ?? ''}`}</Text>
      <Text look="caption">
        {`${guests}, ${nightsBetween(firstDay, endDay)} Gece`}
        <Text fontFamily="bold" fontSize={12}>
          {' Toplam Fiyat'}
        </Text>
      </Text>
      <Text look="label" style={styles.label}>
        Oda Tipi
      </Text>
      <PickerInput
        testID="room-available-room"
        placeholder="Oda Tipi Seçin"
        AngleMargin={8}
        items={items}
        selectedItem={items.find(({ value }) => value === roomId)}
        onItemChange={({ value }) => setRoomId(value === undefined ? undefined : String(value))}
      />
      <MonthCalendar
        months={months}
        month={month}
        onTurn={setMonth}
        isLoading={isBusy}
        renderDay={(day) => <AvailabilityDay day={day} mark={{ status: roomDayStatus(day, days, today) }} />}
      />
      <AvailabilityLegend stayMark="*" />
    </Screen>
  );
}

const styles = StyleSheet.create({ label: { marginTop: 16 } });
