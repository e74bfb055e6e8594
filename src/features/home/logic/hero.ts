import type { HomepageOpportunitySlide } from '@/core/records/home';

export const withoutTags = (html = '') => html.replace(/<[^>]+>/g, '');

export const heroPicture = ({ mobileImage, image }: HomepageOpportunitySlide) => mobileImage || image;

/** A list would not fit: its entries run on as one text. */
export const heroSubtitle = (html: string) => (html.includes('<ul') ? withoutTags(html) : html);
