import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../app/Screen';
import { FileFace } from '../../courses/files/FileTile';
import { kindOf } from '../../courses/files/fileKinds';
import { EmbeddedVideoPlayer } from '../../media/EmbeddedVideoPlayer';
import { openAnyFile } from '../../media/openAnyFile';
import { EmbeddedImageViewer } from '../../media/viewers/EmbeddedImageViewer';
import { EmbeddedPDFViewer } from '../../media/viewers/EmbeddedPDFViewer';
import { onSize } from '../../ui/onSize';
import { Tap } from '../../ui/Tap';
import { colors } from '../../ui/theme';

interface Props extends ScreenProps {
  name: string;
  address: string;
  /** Draws on it; only pictures and papers can be drawn on. */
  onDraw: () => void;
}
/** What the child has made, to look at, to hear and to draw on. */
export function PupilWork(props: Props) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <View style={styles.place} onLayout={onSize(({ width, height }) => setSize({ width, height }))}>
      {size.width > 0 && <Shown {...props} {...size} />}
    </View>
  );
}

function Shown({ name, address, onDraw, ...place }: Props & { width: number; height: number }) {
  const kind = kindOf(address);
  if (kind === 'video' || kind === 'audio')
    return <EmbeddedVideoPlayer {...place} video={address} isPreview isCourseware={false} hasOnEnd={false} />;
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
});
