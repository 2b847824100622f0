// Drawn by scripts/assets/generate.mjs.
// biome-ignore-all format: path data
import type { ImageSourcePropType } from 'react-native';

/** The pictures that reward a finished review, with what is written on them. */
export const REWARD_IMAGES = [
  { get image(): ImageSourcePropType { return require('./img1.jpg'); }, words: "Time for a break" },
  { get image(): ImageSourcePropType { return require('./img2.jpg'); }, words: "Put your feet up" },
  { get image(): ImageSourcePropType { return require('./img3.jpg'); }, words: "Off your desk, off your mind" },
  { get image(): ImageSourcePropType { return require('./img4.jpg'); }, words: "That was a piece of cake" },
  { get image(): ImageSourcePropType { return require('./img5.jpg'); }, words: "Sleep well tonight" },
  { get image(): ImageSourcePropType { return require('./img6.jpg'); }, words: "That’s a win" },
  { get image(): ImageSourcePropType { return require('./img7.jpg'); }, words: "Smooth sailing from here" },
  { get image(): ImageSourcePropType { return require('./img8.jpg'); }, words: "Good habits grow" },
  { get image(): ImageSourcePropType { return require('./img9.jpg'); }, words: "Off to great things" },
  { get image(): ImageSourcePropType { return require('./img10.jpg'); }, words: "A bright day ahead" },
  { get image(): ImageSourcePropType { return require('./img11.jpg'); }, words: "It all fits" },
  { get image(): ImageSourcePropType { return require('./img12.jpg'); }, words: "Enjoy the breeze" },
  { get image(): ImageSourcePropType { return require('./img13.jpg'); }, words: "You made it to the top" },
  { get image(): ImageSourcePropType { return require('./img14.jpg'); }, words: "A little time for yourself" },
  { get image(): ImageSourcePropType { return require('./img15.jpg'); }, words: "Looking good" },
  { get image(): ImageSourcePropType { return require('./img16.jpg'); }, words: "Ready for any weather" },
  { get image(): ImageSourcePropType { return require('./img17.jpg'); }, words: "You deserve a treat" },
  { get image(): ImageSourcePropType { return require('./img18.jpg'); }, words: "A clear desk, a clear head" },
  { get image(): ImageSourcePropType { return require('./img19.jpg'); }, words: "Feels lighter, doesn’t it?" },
  { get image(): ImageSourcePropType { return require('./img20.jpg'); }, words: "Across the finish line" },
  { get image(): ImageSourcePropType { return require('./img21.jpg'); }, words: "Turn up the music" },
  { get image(): ImageSourcePropType { return require('./img22.jpg'); }, words: "See you next time" },
];
