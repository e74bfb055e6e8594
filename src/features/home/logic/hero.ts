import type { HomepageOpportunitySlide } from '@/core/records/home';

export const withoutTags = (html = '') => html.replace(/<[^>]+>/g, '');

export const heroPicture = ({ mobileImage, image }: HomepageOpportunitySlide) => mobileImage || image;

/** Lists would not fit: their entries are joined to one text. */
export const heroSubtitle = (html: string) => (html.includes('<ul') ? withoutTags(html) : html);
