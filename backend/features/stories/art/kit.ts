import { iconShapes } from '../../../site/icons';

export const INK = '#0D0F0F';

export const circle = (x: number, y: number, r: number, more: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" ${more}/>`;

export const box = (x: number, y: number, w: number, h: number, r: number, more: string) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" rx="${r}" ${more}/>`;

/** Around its middle. */
export const icon = (name: string, x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${round(x - size / 2)} ${round(y - size / 2)}) scale(${round(size / 24)})" color="${colour}">${iconShapes(name) ?? ''}</g>`;

export const words = (text: string, x: number, y: number, size: number, more = '') =>
  `<text x="${round(x)}" y="${round(y)}" font-size="${size}" ${more}>${escaped(text)}</text>`;

export const drawing = (width: number, height: number, body: string) =>
  `<svg viewBox="0 0 ${width} ${height}" aria-hidden="true">${body}</svg>`;

const round = (n: number) => Math.round(n * 100) / 100;

const SIGNS: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Names come from bank statements and from what people type. */
export const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => SIGNS[sign]!);

export const shortened = (text: string, longest: number) =>
  text.length > longest ? `${text.slice(0, longest - 1).trimEnd()}…` : text;
