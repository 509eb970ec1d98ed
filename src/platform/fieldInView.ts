import { type ScrollView, TextInput, type View } from 'react-native';

/** Between the field that is written in and the edge below it. */
const AIR = 12;

/** Its types leave out what holds its content. */
type List = ScrollView & { getInnerViewRef?: () => View | null };

/** For a list that the keyboard leaves less room, of that height: an iPhone would leave the field below its edge. */
export function showField(list: List | null, height: number): void {
  const field = TextInput.State.currentlyFocusedInput();
  const content = list?.getInnerViewRef?.();
  if (!field || !content) return;
  field.measureLayout(content, (_left, top, _width, own) =>
    list?.scrollTo({ y: Math.max(0, top + own + AIR - height) }),
  );
}
