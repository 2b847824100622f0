/*
 * Builds the picture addresses for the two drifting rows. Each row repeats its five numbers ten
 * times, which makes 50 entries, so addresses recur.
 */
import { UrlConfig } from '@/constants/buildConfig';

const REPEATS = 10;

const gallery = (...pictures: number[]) =>
  Array.from({ length: REPEATS }, () =>
    pictures.map(
      (picture) =>
        `${UrlConfig.contentUrlBase}/app/sharable-stories/other-images/image${picture}.png`,
    ),
  ).flat();

export const introLandingImageGalleryOne = gallery(4, 10, 2, 6, 8);
export const introLandingImageGalleryTwo = gallery(7, 1, 5, 3, 9);
