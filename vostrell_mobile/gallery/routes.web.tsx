import { loadedLater } from '../../base/loaded_later';
import type { Route, RouteTables } from '../../base/routes';

const GalleryPage = loadedLater(async () => (await import('./gallery_page')).GalleryPage);
const SectionPage = loadedLater(async () => (await import('./gallery_page')).SectionPage);

interface GalleryRoutes {
  '/gallery': Route<'gallery'>;
  '/gallerySection': Route<'gallery', string>;
}
declare module '../../base/routes' {
  interface Routes extends GalleryRoutes {}
}

/** Pages that show every element of the component kit. */
export const galleryRoutes: RouteTables<GalleryRoutes> = {
  gallery: {
    '/gallery': () => <GalleryPage />,
    '/gallerySection': title => <SectionPage title={title} />,
  },
};

/** The address of the app with "?gallery" behind it opens them. */
export const opensGallery = () => window.location.search === '?gallery';
