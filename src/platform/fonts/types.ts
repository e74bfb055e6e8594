/**
 * Whether "Poppins-Regular", "Poppins-Medium", "Poppins-SemiBold" and "Poppins-Bold" can be drawn with. Phones have
 * them in the app itself; a browser shows its own letters until they arrive, so neither keeps the first screen waiting.
 */
export type UseAppFonts = () => boolean;
