import type { RouteTables } from '../../base/navigator';
import { GalleryPage, SectionPage } from './gallery_page';

/** The pages of the development build that show the component kit. */
export const galleryRoutes: RouteTables = {
  gallery: {
    '/gallery': () => <GalleryPage />,
    '/gallerySection': (title: string) => <SectionPage title={title} />,
  },
};
