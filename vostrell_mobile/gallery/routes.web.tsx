import { loadedLater } from '../../base/loaded_later';
import type { RouteTables } from '../../base/navigator';

const GalleryPage = loadedLater(async () => (await import('./gallery_page')).GalleryPage);
const SectionPage = loadedLater(async () => (await import('./gallery_page')).SectionPage);

/** Pages that show every element of the component kit. */
export const galleryRoutes: RouteTables = {
  gallery: {
    '/gallery': () => <GalleryPage />,
    '/gallerySection': (title: string) => <SectionPage title={title} />,
  },
};

/** The address of the app with "?gallery" behind it opens them. */
export const opensGallery = () => window.location.search === '?gallery';
