import { createElement, type SVGProps } from 'react';

// A browser draws vectors itself, so the library for phones stays out of the download.
export const Svg = (props: SVGProps<SVGSVGElement>) =>
  createElement('svg', { 'aria-hidden': true, ...props });
export const Path = (props: SVGProps<SVGPathElement>) => createElement('path', props);
export const Circle = (props: SVGProps<SVGCircleElement>) => createElement('circle', props);
