import type { RouteTables } from '../../base/navigator';
import { GalleryPage, SectionPage } from './gallery_page';

/** Pages that show every element of the component kit. */
export const galleryRoutes: RouteTables = {
  gallery: {
    '/gallery': () => <GalleryPage />,
    '/gallerySection': (title: string) => <SectionPage title={title} />,
  },
};

/** The address of the app with "?gallery" behind it opens them. */
export const opensGallery = () => window.location.search === '?gallery';
