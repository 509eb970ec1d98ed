/** Where each line of a list begins, and behind the last one where the list ends. */
export function lineTops(heights: number[]): number[] {
  const tops = [0];
  for (const height of heights) tops.push(tops[tops.length - 1] + height);
  return tops;
}

export interface LineRange {
  from: number;
  until: number;
}
/** The lines that lie between two heights, at least in part. */
export function linesBetween(tops: number[], top: number, bottom: number): LineRange {
  const last = tops.length - 1;
  let from = 0;
  for (let step = 2 ** Math.ceil(Math.log2(last + 1)); step >= 1; step /= 2)
    if (from + step < last && tops[from + step] <= top) from += step;
  let until = from;
  while (until < last && tops[until] < bottom) until++;
  return { from, until };
}
