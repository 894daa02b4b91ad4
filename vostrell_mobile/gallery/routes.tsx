/** Phones don't carry the gallery. */
export const galleryRoutes = {};
export const opensGallery = () => false;
