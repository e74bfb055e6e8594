import { scoreValue } from '@/core/helpers/text';
import type { HomeHotel, OpportunityCategory } from '@/core/records/home';

/** The list whose hotels come from the phone instead of the server. */
export const VISITED_TITLE = 'Son Gezdiğiniz Oteller';

export const isVisitedList = ({ title }: Pick<OpportunityCategory, 'title'>) => title === VISITED_TITLE;

/** Lists to choose from. The hotels seen last are offered only if there were some when the page was loaded. */
export const listChoices = (categories: OpportunityCategory[], hasVisited: boolean) =>
  categories.filter((category) => hasVisited || !isVisitedList(category));

export const hotelsOf = (choice: OpportunityCategory | undefined, visited: HomeHotel[]): HomeHotel[] =>
  choice && isVisitedList(choice) ? visited : (choice?.hotels ?? []);

const scoreWords: [from: number, word: string][] = [
  [95, 'Olağanüstü'],
  [85, 'Mükemmel'],
  [75, 'Çok iyi'],
  [0, 'İyi'],
];

/** Scores come out of 10 or out of 100, and as texts with a decimal comma. */
export function getScoreText(score: number | string | undefined) {
  const value = scoreValue(score);
  const outOf100 = value <= 10 ? value * 10 : value;
  return scoreWords.find(([from]) => outOf100 >= from)?.[1];
}

export interface HotelCardData {
  name: string;
  location: string;
  picture?: string;
  score?: string;
  scoreText?: string;
}

export function hotelCard(hotel: HomeHotel): HotelCardData {
  const { title, hotelName, city, areaName, photoUrl, score, scoreText } = hotel;
  return {
    name: title || hotelName || 'Bilinmeyen Tesis',
    location: [city, areaName].filter(Boolean).join(', '),
    picture: photoUrl,
    score: score && score !== '0' ? `${score}/10` : undefined,
    scoreText: scoreText || getScoreText(score),
  };
}
