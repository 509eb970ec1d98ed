/*
 * Draws the file of a work according to its kind. Videos and sound play in place, images and PDFs
 * show a preview, and the rest show a file tile. Preview and tile both hand the file to
 * openAnyFile when pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HighlightRecord } from '../../api/showcase';
import type { ScreenProps } from '../../app/Screen';
import { FileFace } from '../../courses/files/FileTile';
import { fileKind } from '../../courses/files/fileKinds';
import { VoiceMessage } from '../../courses/files/VoiceMessage';
import { WorkPreview } from '../../courses/files/WorkPreview';
import { EmbeddedVideoPlayer } from '../../media/EmbeddedVideoPlayer';
import { openAnyFile } from '../../media/openAnyFile';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { colors } from '../../ui/theme';

/** What the child has made. Films and songs play where they are, anything else opens over the whole display. */
export function WorkFile({ work, ...place }: ScreenProps & { work: HighlightRecord }) {
  // The video player needs its size in numbers, which only the layout can tell. The first render
  // therefore has width 0 and no player; onLayout then sets the size and the player appears.
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const { file, cover, name } = work;
  // Must stay below useState, as hooks have to run in the same order on each render.
  if (!file) return null;
  const { app } = place;
  const kind = fileKind(file);
  const label = name ?? '';
  const open = () => openAnyFile(app, file, { name: label });
  if (kind === 'video')
    return (
      <View style={styles.fill} onLayout={onSize(setSize)}>
        {width > 0 && (
          <EmbeddedVideoPlayer
            {...{ ...place, width, height }}
            video={file}
            isPreview
            isCourseware={false}
            hasOnEnd={false}
          />
        )}
      </View>
    );
  // The cover takes the height that the voice player leaves. Its picture is laid out absolutely
  // and so needs the view around it as a frame.
  if (kind === 'audio')
    return (
      <View style={styles.song}>
        <View style={styles.fill}>
          <Picture source={cover} style={StyleSheet.absoluteFill} />
        </View>
        <VoiceMessage {...place} address={file} />
      </View>
    );
  if (kind === 'image' || kind === 'pdf')
    return <WorkPreview app={app} address={file} label={label} onPress={open} style={styles.file} />;
  // Any kind not handled above ends here.
  return (
    <Tap label={label} onPress={open} style={styles.file}>
      <FileFace address={file} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  file: { flex: 1, borderRadius: 0, backgroundColor: colors.ground },
  song: { flex: 1 },
});
