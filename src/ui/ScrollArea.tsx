import { createContext, type Ref, useCallback, useContext, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';

type Jump = (view: View | null, y: number) => void;
const JumpTo = createContext<Jump>(() => undefined);
/** Has the list around it show that place of a view at its upper edge. */
export const useJump = (): Jump => useContext(JumpTo);

/** Its types leave out what holds its content. */
type List = ScrollView & { getInnerViewRef?: () => View | null };

interface Props extends ScrollViewProps {
  scroll?: Ref<ScrollView>;
}
/** A list in which a text can jump to one of its own places. */
export function ScrollArea({ scroll, ...props }: Props) {
  const list = useRef<List>(null);
  useImperativeHandle(scroll, () => list.current as ScrollView);
  const jump = useCallback<Jump>((view, y) => {
    const content = list.current?.getInnerViewRef?.();
    if (content) view?.measureLayout(content, (_left, top) => list.current?.scrollTo({ y: top + y }));
  }, []);
  return (
    <JumpTo.Provider value={jump}>
      <ScrollView ref={list} {...props} />
    </JumpTo.Provider>
  );
}
