/*
 * Supplies gallery examples of the flight search form and the transport lists, fed with fixed
 * flights, transfers and one journey. The sample records differ on purpose-built points such as
 * missing fields, a second leg or a zero price, so one list shows several cases at once. Examples
 * whose choice can change hold it in state and pass the setter as the callback; the others ignore
 * presses.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FlightSearchInput } from '@/components/flight-search-input';
import { DynamicPackFlightList } from '@/components/transport/dynamic-pack-flight-list';
import { DynamicPackTransferList } from '@/components/transport/dynamic-pack-transfer-list';
import { SelectedTransportOptions } from '@/components/transport/selected-transport-options';
import { SelectWay } from '@/core/helpers/flight-enums';
import { buildStay } from '@/core/helpers/stay';
import type { PackageFlight, PackageTransfer } from '@/core/records/package-transport';

import type { Examples } from './example';

/**
 * Shared by all the flights below, so a change here shows in each of them.
 */
const leg = {
  departureDate: '01.07.2027',
  departureTime: '07:15',
  arrivalDate: '01.07.2027',
  arrivalTime: '08:45',
  departureAirport: 'İstanbul Sabiha Gökçen',
  arrivalAirport: 'Ercan',
  flightCode: 'ZV 1907',
  flightTime: '1:30',
};

/**
 * The index picks the variations: ids 3 and 6 are business class, id 2 has two legs, and id 4
 * lacks the airport names. Spreading `{}` leaves those keys out altogether. Prices rise by 250.5
 * from 1500, so id 3 costs 2001. The 4:50 of id 2 spans 07:15 to its second leg's arrival at
 * 12:05.
 */
const flights: PackageFlight[] = Array.from({ length: 6 }, (_, index) => ({
  id: index + 1,
  className: index % 3 === 2 ? 'BUSINESS' : 'EKONOMİ',
  classCode: index % 3 === 2 ? 'C' : 'Y',
  airwayLogo: '',
  legs: index === 1 ? [leg, { ...leg, arrivalTime: '12:05' }] : [leg],
  departureAirport: 'SAW',
  arrivalAirport: 'ECN',
  ...(index === 3 ? {} : { departureAirportName: 'Sabiha Gökçen Havalimanı', arrivalAirportName: 'Ercan Havalimanı' }),
  totalPrice: 1500 + index * 250.5,
  currency: 'TL',
  flightTime: index === 1 ? '4:50' : '1:30',
}));

/**
 * Optional fields drop out by row: the first has neither type nor places and costs 0, the third
 * has no arrival.
 */
const transfers: PackageTransfer[] = [
  { id: 1, totalPrice: 0, currency: 'TL' },
  { id: 2, type: 'Servis', totalPrice: 500, currency: 'TL', departure: 'Ercan Havalimanı', arrival: 'Zentra Bay' },
  { id: 3, type: 'Özel Araç', totalPrice: 1250, currency: 'TL', departure: 'Ercan Havalimanı' },
];

const journey = { stay: buildStay('2027-07-03', '2027-07-07', 'slice'), customersText: '2 Yetişkin' };

function Transfers() {
  // Undefined until the first choice, so the list starts with nothing selected.
  const [chosen, setChosen] = useState<PackageTransfer>();
  return (
    <View style={{ paddingHorizontal: 16 }}>
      <DynamicPackTransferList
        journey={journey}
        type="outbound"
        departure="Havalimanı"
        arrivel="Otel"
        availableTransfers={transfers}
        packageTransfer={chosen}
        onSelect={setChosen}
      />
    </View>
  );
}

const nothing = () => {};

function FlightForms() {
  // The one value that reacts to presses; places, dates and passengers are fixed texts.
  const [way, setWay] = useState(SelectWay.RoundTrip);
  const presses = { onDeparture: nothing, onArrival: nothing, onSwap: nothing, onDates: nothing, onSearch: nothing };
  return (
    <View style={{ paddingHorizontal: 16 }}>
      <FlightSearchInput
        way={way}
        departure="ISTALL"
        dates="01.07.2027 - 08.07.2027"
        passengers="2 Yetişkin - 1 Çocuk - 1 Bebek"
        cabinClass="En Uygun"
        onWay={setWay}
        onPassengers={nothing}
        onClass={nothing}
        {...presses}
      />
    </View>
  );
}

export const examples: Examples = {
  FlightSearchInput: FlightForms,
  // The first list has a selection that stays put, because `onSelect` does nothing. Its id is the
  // string '2', while the ids in `flights` are numbers. The second list gets no flights at all.
  DynamicPackFlightList: () => (
    <View style={{ gap: 12, paddingHorizontal: 16 }}>
      <DynamicPackFlightList
        journey={journey}
        type="outbound"
        availableFlights={flights}
        packageFlight={{ id: '2' }}
        onSelect={() => {}}
      />
      <DynamicPackFlightList journey={journey} type="return" onSelect={() => {}} />
    </View>
  ),
  DynamicPackTransferList: Transfers,
  // The `!` marks hold because `flights` has six entries and `transfers` three. The null return
  // flight shows a journey with one part not chosen.
  SelectedTransportOptions: () => (
    <View style={{ paddingHorizontal: 16 }}>
      <SelectedTransportOptions
        journey={journey}
        forConfirm
        transportState={{
          departureFlight: flights[0]!,
          departureTransfer: transfers[1]!,
          returnFlight: null,
          returnTransfer: transfers[2]!,
        }}
      />
    </View>
  ),
};
