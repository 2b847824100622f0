import { takeFramePicture } from '../storyFrame/framePicture';
import { fontsOf } from './fonts';
import { inlineAddresses, readAddress } from './inlineAddresses';

/** A drawing knows no style sheet, so each element brings its whole look along. */
const copyLook = async (original: Element, copy: Element) => {
  const look = getComputedStyle(original);
  const rules = Array.from(look, (name) => `${name}:${look.getPropertyValue(name)}`).join(';');
  copy.setAttribute('style', await inlineAddresses(rules));
  if (original instanceof HTMLImageElement && copy instanceof HTMLImageElement) {
    copy.removeAttribute('srcset');
    copy.src = await readAddress(original.currentSrc || original.src);
  }
  if (original instanceof HTMLIFrameElement) {
    const picture = new Image();
    picture.src = await takeFramePicture(original);
    picture.setAttribute('style', copy.getAttribute('style') ?? '');
    copy.replaceWith(picture);
  }
};

/** An element as it stands in the page, as the address of a picture with all its data. */
export const drawElement = async (element: HTMLElement): Promise<string> => {
  const { width, height } = element.getBoundingClientRect();
  const copy = element.cloneNode(true) as HTMLElement;
  const copies = [copy, ...copy.querySelectorAll('*')];
  const originals = [element, ...element.querySelectorAll('*')];
  await Promise.all(originals.map((original, place) => copyLook(original, copies[place])));
  Object.assign(copy.style, { position: 'static', margin: '0', transform: 'none' });
  copy.prepend(await fontsOf(originals));

  const picture = new Image();
  const content = new XMLSerializer().serializeToString(copy);
  // Any other kind of address would keep the canvas from giving its picture away.
  picture.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject width="100%" height="100%">${content}</foreignObject></svg>`,
  )}`;
  await picture.decode();

  const canvas = document.createElement('canvas');
  const scale = Math.max(2, devicePixelRatio);
  canvas.width = width * scale;
  canvas.height = height * scale;
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/png');
};
