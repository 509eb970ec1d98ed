/*
 * Lays out a row of tiles, one for each kind of attachment and one for the showcase. The
 * attachment tiles get the work and handle their own files, while the showcase setting goes back
 * to the parent as a partial change of the marks. Only whether the setting is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PupilReportRecord } from '../../api/marking';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { space } from '../../ui/theme';
import { AttachmentTile } from './AttachmentTile';
import { ATTACHMENTS } from './attachments';
import type { Marks } from './marks';
import { ShowcaseSetting } from './ShowcaseSetting';
import { ToolTile } from './ToolTile';
import { markingTexts } from './texts';

interface Props {
  app: App;
  work: PupilReportRecord;
  marks: Marks;
  onChange: (marks: Partial<Marks>) => void;
}
/** What can go with stars and words: a voice, a file, and a place on the wall of the class. */
export function Additions({ app, work, marks, onChange }: Props) {
  const [isSetting, setSetting] = useState(false);
  // Serves as the one way out of the setting: called with nothing it just closes, and called with
  // a change it passes that on to the parent as well.
  const finish = (next?: Partial<Marks>) => {
    setSetting(false);
    if (next) onChange(next);
  };
  return (
    <View style={styles.tools}>
      {ATTACHMENTS.map((attachment) => (
        <AttachmentTile key={attachment} {...{ app, work, attachment }} />
      ))}
      <ToolTile
        icon="showcase"
        label={say(app, markingTexts, 'highlight')}
        presence={marks.isShown ? 'saved' : 'none'}
        onPress={() => setSetting(true)}
      />
      {isSetting && <ShowcaseSetting app={app} marks={marks} onClose={finish} />}
    </View>
  );
}

const styles = StyleSheet.create({ tools: { flexDirection: 'row', gap: space.s } });
