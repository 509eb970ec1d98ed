/*
 * Renders the teacher's instructions as HTML in one card and the attachments as tiles in a second.
 * A tap on a tile passes its address to onOpen, so the parent decides how files open.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { FileTile } from '../../courses/files/FileTile';
import { HtmlText } from '../../media/viewers/HtmlText';
import { TitledCard } from '../../ui/TitledCard';
import { space } from '../../ui/theme';
import type { Task } from './loadTask';
import { taskTexts } from './texts';

interface Props {
  app: App;
  task: Task;
  onOpen: (address: string) => void;
}
/** What the teacher wants, and what comes with it. */
export function TaskDescription({ app, task: { guidelines, attachments }, onOpen }: Props) {
  // Without attachments the second card is left out, title and all. The place is part of each key
  // because the same file may be attached twice, and equal addresses alone would give equal keys.
  return (
    <>
      <TitledCard title={say(app, taskTexts, 'instruction')}>
        <HtmlText app={app} html={guidelines} />
      </TitledCard>
      {attachments.length > 0 && (
        <TitledCard title={say(app, taskTexts, 'attachment')}>
          <View style={styles.files}>
            {attachments.map((file, place) => (
              <FileTile
                key={`${file.address}-${place.toString()}`}
                {...file}
                onPress={() => onOpen(file.address)}
              />
            ))}
          </View>
        </TitledCard>
      )}
    </>
  );
}
/**
 * Tiles that don't fit into the row go on in the next.
 */
const styles = StyleSheet.create({ files: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m } });
