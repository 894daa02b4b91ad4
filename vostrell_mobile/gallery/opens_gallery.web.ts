/** The address of the app with "?gallery" behind it opens the pages that show the kit. */
export const opensGallery = () => window.location.search === '?gallery';
