/*
 * Draws a wrapping row of plain buttons, one for each paper that has a file, and hands the file of
 * the pressed one to `onRead`. A paper with an empty `file` simply gets no button, so callers can
 * pass their whole list.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from '../../ui/Button';
import { space } from '../../ui/theme';

/**
 * The title serves as the React key too, so no two papers in one list may share it.
 */
interface Paper extends Pick<ButtonProps, 'icon' | 'color' | 'title'> {
  /** Empty where there is none, or not for everybody. */
  file: string;
}
interface Props {
  papers: Paper[];
  onRead: (file: string) => void;
  small?: boolean;
  style?: StyleProp<ViewStyle>;
}
/** For grown-ups, to go on with. */
export const Papers = ({ papers, onRead, small, style }: Props) => (
  <View style={[styles.papers, style]}>
    {papers.map(
      ({ file, ...look }) =>
        file !== '' && (
          <Button key={look.title} {...look} kind="plain" small={small} onPress={() => onRead(file)} />
        ),
    )}
  </View>
);
const styles = StyleSheet.create({ papers: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s } });
