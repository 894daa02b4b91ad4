import type { RouteTables } from '../../base/navigator';

/** Phones don't carry the gallery. */
export const galleryRoutes: RouteTables = {};
export const opensGallery = () => false;
