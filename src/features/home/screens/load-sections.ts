/** The sections' code comes apart from the forms above them, which don't wait for it. */
export const loadSections = () => import('./home-sections');
