import type { HomepageOpportunitySlide } from '@/core/records/home';

/** Words on both sides of a line's end stay apart. */
export const withoutTags = (html = '') => html.replace(/<br\b[^>]*>|<\/(li|p|div|h\d)>/gi, ' ').replace(/<[^>]+>/g, '');

export const heroPicture = ({ mobileImage, image }: HomepageOpportunitySlide) => mobileImage || image;

/** Lists would not fit: their entries are joined to one text. */
export const heroSubtitle = (html: string) => (html.includes('<ul') ? withoutTags(html) : html);
