/*
 * Animates row changes through LayoutAnimation, which moves the views itself, so addRow and glide
 * do nothing here.
 */
import { LayoutAnimation } from 'react-native';
import { GLIDE_MS, type RowMotion } from './rowMotionTypes';

const { linear } = LayoutAnimation.Types;
const { opacity } = LayoutAnimation.Properties;
const fade = { type: linear, property: opacity };

export const createRowMotion = (): RowMotion => {
  let list: Parameters<RowMotion['setList']>[0] = null;
  return {
    addRow: () => () => {},
    setList: (next) => {
      list = next;
    },
    // configureNext covers only the next layout, so this must run before every change.
    prepare: () => {
      list?.prepareForLayoutAnimationRender();
      LayoutAnimation.configureNext({ duration: GLIDE_MS, create: fade, update: fade });
    },
    glide: () => {},
  };
};
