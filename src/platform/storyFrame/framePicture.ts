import { PICTURE_SCRIPT } from './pictureScript';

const LONGEST_WAIT = 10_000;
const PICTURE = 'data:image/png;base64,';

let lastId = 0;

/**
 * In a browser: the page in the frame of a `StoryFrame`, as the address of a picture with all its
 * data. Fails when the page does not answer.
 */
export const takeFramePicture = (frame: HTMLIFrameElement): Promise<string> =>
  new Promise((resolve, reject) => {
    const id = ++lastId;
    const end = () => {
      clearTimeout(timer);
      window.removeEventListener('message', receive);
    };
    const fail = (reason: string) => {
      end();
      reject(new Error(`No picture of the story: ${reason}`));
    };
    const receive = ({ source, data }: MessageEvent) => {
      if (source !== frame.contentWindow || data?.type !== 'picture' || data.id !== id) return;
      const { picture } = data;
      // Any script of the page could have sent this.
      if (typeof picture !== 'string' || !picture.startsWith(PICTURE))
        return fail(String(data.error));
      end();
      resolve(picture);
    };
    const timer = setTimeout(fail, LONGEST_WAIT, 'no answer');
    window.addEventListener('message', receive);
    frame.contentWindow?.postMessage({ type: 'inject', script: `${PICTURE_SCRIPT}(${id})` }, '*');
  });
