export const opensGallery = () => false;
