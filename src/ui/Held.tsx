import { waitWord } from './closeWord';
import { Layer } from './Layer';
import { useStore } from './store';

/** Nobody slips past a question that must be answered, however late it comes. */
export const Held = () => (
  <Layer name={useStore(waitWord)} veil="transparent">
    {null}
  </Layer>
);
