/*
 * Lets somebody choose one label from a list in a sheet. `createPicker` puts its options into a
 * store with a single place, and `PickerHost` draws a `Wheel` for what lies there. The choice is a
 * draft in the state of `Wheel` until the confirm button hands its place to the caller. The
 * buttons only call `onConfirm` and `onCancel`; the store is emptied by `hide`, so those callbacks
 * have to call it.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackPress } from './BackPress';
import { Button } from './Button';
import { Cover } from './Cover';
import { Icon } from './Icon';
import { SheetPanel } from './Sheet';
import { createStore, useUntilClosed } from './store';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { colors, radius, space } from './theme';

export interface PickerOptions {
  title: string;
  confirm: string;
  cancel: string;
  labels: string[];
  /** Place of the label chosen at first; -1 for none. */
  selected: number;
  /**
   * Gets the place in `labels`, not the label itself, which may occur twice.
   */
  onConfirm: (place: number) => void;
  onCancel: () => void;
}
export interface Picker {
  show(): void;
  hide(): void;
}
/**
 * Least height of a row, and the step by which the list works out where to begin: change it here
 * and both stay in accord.
 */
const ROW = 52;
const shown = createStore<PickerOptions | null>(null);

/** One picker at a time: it slides up from the bottom and stays until a choice, a cancel or `hide`. */
export const createPicker = (options: PickerOptions): Picker => ({
  show: () => shown.set(options),
  hide: () => {
    // Compares the objects themselves: a picker whose place another one has taken must not close
    // that other one.
    if (shown.get() === options) shown.set(null);
  },
});

export function PickerHost() {
  const options = useUntilClosed(shown, null);
  // Other labels give another key, and so a new `Wheel` that starts from its own `selected`. With
  // the same labels a mounted one keeps the choice made in it.
  return options && <Wheel key={options.labels.join()} {...options} />;
}

/** The sheet itself, for a window that would hide the common one. */
export function Wheel({ labels, selected, onConfirm, ...sheet }: PickerOptions) {
  // `selected` counts only at mounting. With -1 `isChosen` is false, and the confirm button stays
  // disabled until a row is tapped.
  const [chosen, setChosen] = useState(selected);
  return (
    <WheelSheet {...sheet} isChosen={chosen >= 0} onConfirm={() => onConfirm(chosen)}>
      <WheelList labels={labels} chosen={chosen} onChoose={setChosen} />
    </WheelSheet>
  );
}

interface SheetProps extends Pick<PickerOptions, 'title' | 'confirm' | 'cancel' | 'onCancel'> {
  /** There is something to confirm. */
  isChosen?: boolean;
  onConfirm: () => void;
  children: ReactNode;
}
/** For one list or several beside each other. */
export const WheelSheet = ({ isChosen = true, children, ...props }: SheetProps) => (
  <Cover isMenu onEscape={props.onCancel} style={styles.over}>
    <BackPress does={props.onCancel} />
    <SheetPanel title={props.title}>
      <View style={styles.lists}>{children}</View>
      <View style={styles.buttons}>
        <Button kind="plain" title={props.cancel} onPress={props.onCancel} style={styles.button} />
        <Button title={props.confirm} onPress={props.onConfirm} disabled={!isChosen} style={styles.button} />
      </View>
    </SheetPanel>
  </Cover>
);

interface ListProps {
  labels: string[];
  /** Its place, at which the list begins. */
  chosen: number;
  onChoose: (place: number) => void;
}
export function WheelList({ labels, chosen, onChoose }: ListProps) {
  // Holds the place of the first render. If the effect below followed `chosen` instead, the list
  // would jump at each tap.
  const [first] = useState(chosen);
  const list = useRef<ScrollView>(null);
  // Leaves one row visible above the chosen one: for place 5 it scrolls to (5 - 1) * 52 = 208, so
  // row 4 is at the top. Places -1, 0 and 1 all give 0.
  useEffect(() => list.current?.scrollTo({ y: Math.max(0, first - 1) * ROW, animated: false }), [first]);
  return (
    <ScrollView ref={list} style={styles.list}>
      {labels.map((label, place) => (
        <Tap
          // Two classes may bear one name.
          key={`${label}-${place.toString()}`}
          label={label}
          accessibilityState={{ selected: place === chosen }}
          onPress={() => onChoose(place)}
          style={[styles.row, place === chosen && styles.chosen]}
        >
          <Txt
            bold={place === chosen}
            kind="large"
            color={place === chosen ? colors.greenDark : colors.ink}
            style={styles.label}
          >
            {label}
          </Txt>
          {place === chosen && <Icon name="check" size={24} color={colors.green} />}
        </Tap>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  lists: { flexShrink: 1, flexDirection: 'row', gap: space.m },
  list: { flex: 1 },
  row: {
    minHeight: ROW,
    paddingVertical: space.xs,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { flexShrink: 1 },
  chosen: { backgroundColor: colors.greenPale },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1, paddingHorizontal: space.m },
});
