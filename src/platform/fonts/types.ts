/**
 * Makes "Poppins-Regular", "Poppins-Medium", "Poppins-SemiBold" and "Poppins-Bold" known. Phones have them in the app
 * itself; a browser shows its own letters until they arrive, so neither keeps the first screen waiting.
 */
export type LoadAppFonts = () => void;
