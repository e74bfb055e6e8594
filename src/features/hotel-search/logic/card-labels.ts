import { scoreValue } from '@/core/helpers/text';
import type { HotelListItem } from '@/core/records/hotel-search';

type Hotel = Partial<HotelListItem>;

export interface CancellationLabel {
  text: string;
  info?: string;
  isFree: boolean;
}

export function cancellationLabel(hotel: Hotel): CancellationLabel | undefined {
  const { cancellationInsurance, cancellationInsPrice, freeCancellationPenalty, contractType, cancellationInsDesc } =
    hotel;
  if (!cancellationInsurance) return undefined;
  if (cancellationInsPrice) {
    return {
      text: 'İptal Güvence Paketi',
      info: '%100 kesintisiz iptal güvence paketi ile rezervasyonunuzu şimdi güvenle yaptırın',
      isFree: false,
    };
  }
  const isConditional = freeCancellationPenalty && Number(contractType) !== 5;
  return { text: isConditional ? 'İptal Koşulu' : 'Ücretsiz İptal', info: cancellationInsDesc, isFree: true };
}

/** The server's score, unless it is too low to show. A full 10 from Google isn't shown either. */
export const shownScore = ({ score, scoreProvider }: Hotel) =>
  scoreValue(score) >= 6 && !(scoreProvider === 'Google' && scoreValue(score) >= 10) ? score : undefined;

const EVENTS_ON_CARD = 2;

/** The first events and the number of the others. */
export function eventsOnCard({ activities }: Hotel) {
  const events = activities ?? [];
  return { first: events.slice(0, EVENTS_ON_CARD), more: Math.max(0, events.length - EVENTS_ON_CARD) };
}

/** Addresses of the card's photos. Only premium cards fill gaps in the gallery. */
export function photoSources({ galleryList, photoUrl, premiumMobileUrl, isPremium }: Hotel) {
  const cover = isPremium ? premiumMobileUrl : photoUrl;
  const photos = (galleryList ?? []).map(({ dynamicUrl }) => dynamicUrl || (isPremium ? cover : undefined));
  return { cover, photos: photos.length ? photos : [cover] };
}
