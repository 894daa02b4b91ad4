import type { Route, RouteTables } from '../../base/routes';
import { GalleryPage, SectionPage } from './gallery_page';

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
