/** "Muğla, Bodrum"; "" unless both are known, since half of it would mislead. */
export const placeText = (city?: string, area?: string) => (city && area ? `${city}, ${area}` : '');
