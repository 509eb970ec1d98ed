/*
 * Shows what a child has handed in with the player or viewer that fits its kind. PupilWork
 * measures its place first and then mounts Shown with that size, and Shown chooses by fileKind.
 * Pictures and papers can be drawn on, video and sound are played, and anything else is a tile
 * that opens the file when touched.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../app/Screen';
import { FileFace } from '../../courses/files/FileTile';
import { fileKind } from '../../courses/files/fileKinds';
import { VoiceMessage } from '../../courses/files/VoiceMessage';
import { unsignedAddress } from '../../media/download/storedFiles';
import { EmbeddedVideoPlayer } from '../../media/EmbeddedVideoPlayer';
import { openAnyFile } from '../../media/openAnyFile';
import { useSteady } from '../../media/useSteady';
import { EmbeddedImageViewer } from '../../media/viewers/EmbeddedImageViewer';
import { EmbeddedPDFViewer } from '../../media/viewers/EmbeddedPDFViewer';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { colors, space } from '../../ui/theme';

interface Props extends ScreenProps {
  name: string;
  address: string;
  /** Draws on it; only pictures and papers can be drawn on. */
  onDraw: () => void;
}
/** What the child has made, to look at, to hear and to draw on. */
export function PupilWork(props: Props) {
  // Zero until the first layout, and nothing is mounted before, so no viewer starts with an empty
  // size.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // The key leaves out what unsignedAddress takes off. A fresh address for the same file keeps the
  // viewer as it is, while another file starts a new one.
  return (
    <View style={styles.place} onLayout={onSize(({ width, height }) => setSize({ width, height }))}>
      {size.width > 0 && <Shown key={unsignedAddress(props.address)} {...props} {...size} />}
    </View>
  );
}

function Shown({ name, address: newest, onDraw, ...place }: Props & { width: number; height: number }) {
  // Papers, pictures and other files get the steady address, video and sound the newest.
  const address = useSteady(newest);
  const kind = fileKind(address);
  if (kind === 'video')
    return <EmbeddedVideoPlayer {...place} video={newest} isPreview isCourseware={false} hasOnEnd={false} />;
  if (kind === 'audio')
    return (
      <View style={styles.voice}>
        <View style={styles.listener}>
          <Picture source={pictures.bearHappy} fit="contain" style={StyleSheet.absoluteFill} />
        </View>
        <VoiceMessage app={place.app} navigation={place.navigation} address={newest} />
      </View>
    );
  // `place` still holds the app, the navigation and the measured size, since the other props were
  // taken out of it. The drawing goes in as onMark here and nowhere else.
  const viewer = { ...place, isPreview: true, staysInline: true, showToggleFullscreen: true, onMark: onDraw };
  if (kind === 'pdf') return <EmbeddedPDFViewer {...viewer} pdfUrl={address} />;
  if (kind === 'image') return <EmbeddedImageViewer {...viewer} imageUrl={address} />;
  return (
    <Tap label={name} onPress={() => openAnyFile(place.app, address)} style={styles.document}>
      <FileFace address={address} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  document: { flex: 1 },
  voice: { flex: 1, padding: space.m, gap: space.m, backgroundColor: colors.plumPale },
  listener: { flex: 1 },
});
