import { createElement, type SVGProps } from 'react';

// A browser draws vectors itself, so the library for phones stays out of the download.
export const Svg = ({ style, ...props }: SVGProps<SVGSVGElement>) =>
  createElement('svg', { 'aria-hidden': true, style: { flexShrink: 0, ...style }, ...props });
export const Path = 'path';
export const Circle = 'circle';
