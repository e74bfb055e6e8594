import { DATE_FORMATS, formatDate } from '@/components/dates';
import type { TourDetail, TourTransportPoint } from '@/core/records/tour';

/** Type of tours that travellers join on the way. */
const WITH_STOPS = 'FF';
const NO_TRANSPORT = 'Gidiş Yok, Dönüş Yok';

const hasStops = ({ transportType, departureProgram }: TourDetail) =>
  transportType === WITH_STOPS && Boolean(departureProgram?.transportPoints?.length);

export const isTransportTold = (tour: TourDetail) => tour.transportTypeName !== NO_TRANSPORT && hasStops(tour);

const writeStop = ({ name = '', code, time, isArrival }: TourTransportPoint) =>
  `${isArrival ? 'Varış' : 'Kalkış'}: ${name}${code ? ` (${code})` : ''}${time ? ` | ${time}` : ''}`;

interface TransportPart {
  heading: string;
  lines: string[];
}

/** Outward and return journey, and what every adult needs on them. */
export function tourTransport(tour: TourDetail): TransportPart[] {
  if (!hasStops(tour)) return [];
  const { dateBegin, dateEnd, departureProgram, arrivalProgram, additionalServices = [] } = tour;
  const way = (heading: string, date = '', stops: TourTransportPoint[] = []) => ({
    heading,
    lines: [`Tarih: ${formatDate(date, DATE_FORMATS.FULL_DATE_WITH_DAY)}`, ...stops.map(writeStop)],
  });
  const needed = additionalServices.flatMap(({ Name, RequiredAdult }) => (RequiredAdult ? [` - ${Name}`] : []));
  return [
    way('Gidiş', dateBegin, departureProgram?.transportPoints),
    way('Dönüş', dateEnd, arrivalProgram?.transportPoints),
    ...(needed.length ? [{ heading: 'Ek Hizmetler', lines: needed }] : []),
  ];
}
