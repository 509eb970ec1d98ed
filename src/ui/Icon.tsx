/*
 * Draws an icon by its name, from drawings that may still have to be fetched. `Icon` hands over to
 * `Awaited` when it finds none, and that one comes back to `Icon` after the fetch.
 */
import { useEffect, useReducer } from 'react';
import { drawingOf, fetchDrawings, type IconName } from './icons/drawings';
import { Path, Svg } from './vector';

export type { IconName };

interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

export function Icon({ name, size = 24, color = '#000' }: IconProps) {
  const drawing = drawingOf(name);
  if (!drawing) return <Awaited {...{ name, size, color }} />;
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256">
      {drawing.tint && <Path d={drawing.tint} fill={color} opacity={0.25} />}
      <Path d={drawing.solid} fill={color} />
    </Svg>
  );
}

/** Keeps the icon's place until its drawing is here. */
function Awaited(props: IconProps) {
  const [isHere, redraw] = useReducer(() => true, false);
  useEffect(() => {
    void fetchDrawings().then(redraw);
  }, []);
  // Asks for the drawing again: if it were still missing, `Icon` and `Awaited` would go on nesting
  // in each other.
  return isHere && drawingOf(props.name) ? (
    <Icon {...props} />
  ) : (
    <Svg width={props.size} height={props.size} />
  );
}
