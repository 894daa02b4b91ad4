/** Phones don't carry the gallery. */
export const galleryRoutes = {};
