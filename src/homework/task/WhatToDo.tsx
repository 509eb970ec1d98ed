/*
 * Shows the description of a task in one card and its files as tiles in a second. HTML guidelines
 * go to a viewer whose links lead to onOpenLink; others are reduced to plain text, and if nothing
 * is left a sentence says so. Empty guidelines take the plain way even when isHtml is set.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { FileTile } from '../../courses/files/FileTile';
import { plainText } from '../../courses/plainText';
import { HtmlText } from '../../media/viewers/HtmlText';
import { TitledCard } from '../../ui/TitledCard';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import type { TaskFile } from './taskFiles';
import type { HomeworkText } from './texts';

interface Props {
  app: App;
  /** As the teacher has written it. */
  guidelines: string;
  /** Schools with a page of their own write a piece of one. */
  isHtml: boolean;
  /**
   * An empty list leaves out the whole second card. An address may occur twice, as its place is
   * part of the key: "a" at 0 and 1 gives "a-0" and "a-1".
   */
  files: TaskFile[];
  /**
   * Also names a file that has no name, by its kind; with neither, the tile gets an empty name.
   */
  say: (key: HomeworkText) => string;
  onOpenLink: (url: string) => void;
  onOpenFile: (file: TaskFile) => void;
}
/** What there is to do, and what comes with it. */
export const WhatToDo = ({ app, guidelines, isHtml, files, say, onOpenLink, onOpenFile }: Props) => (
  <>
    <TitledCard title={say('projectDescription')}>
      {guidelines && isHtml ? (
        <HtmlText app={app} html={guidelines} onOpen={onOpenLink} />
      ) : (
        <Txt kind="large">{plainText(guidelines).trim() || say('noProjectDescription')}</Txt>
      )}
    </TitledCard>
    {files.length > 0 && (
      <TitledCard title={say('relevantFiles')}>
        <View style={styles.files}>
          {files.map((file, place) => (
            <FileTile
              key={`${file.address}-${place.toString()}`}
              {...file}
              name={file.name ?? (file.kind ? say(file.kind) : '')}
              onPress={() => onOpenFile(file)}
              style={styles.file}
            />
          ))}
        </View>
      </TitledCard>
    )}
  </>
);

const styles = StyleSheet.create({
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  file: { width: 140 },
});
