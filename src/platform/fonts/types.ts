/**
 * Loads "Poppins-Regular", "Poppins-Medium", "Poppins-SemiBold" and "Poppins-Bold". Phones have them in the app itself;
 * a browser shows its own font until they arrive, so neither keeps the first screen waiting.
 */
export type LoadAppFonts = () => void;
