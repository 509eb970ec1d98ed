/** Plain SVG shapes; points and sizes are in the units of the stage. */

export const path = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

export const box = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`;

export const stroke = (d: string, colour: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const faded = (opacity: number, content: string) => `<g opacity="${opacity}">${content}</g>`;

export const moved = (x: number, y: number, content: string, turn = 0, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

/** Numbers that look thrown at random and are the same at every run. */
export function scattered(count: number, seed = 1): { x: number; y: number; z: number }[] {
  const fraction = (n: number) => {
    const value = Math.sin(n * 127.1 + seed * 311.7) * 43758.5453;
    return value - Math.floor(value);
  };
  return Array.from({ length: count }, (_, i) => ({
    x: fraction(i * 3 + 1),
    y: fraction(i * 3 + 2),
    z: fraction(i * 3 + 3),
  }));
}

/** Only what lies inside the box is seen. */
export const cut = (x: number, y: number, width: number, height: number, content: string) =>
  `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${content}</svg>`;
