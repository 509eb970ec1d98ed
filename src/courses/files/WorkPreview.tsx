/*
 * Shows a piece of work inside one button, chosen by its MIME type: a photo, the pages of a PDF or
 * the face of a film or sound. The content takes no touches, so a tap anywhere calls onPress. Only
 * Paper holds state, because it fetches its file and can be asked to try again.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { App } from '../../app/App';
import { fetchPdf } from '../../media/viewers/fetchPdf';
import { PdfPages } from '../../media/viewers/PdfPages';
import { useSource } from '../../media/viewers/useSource';
import { fileExtension, mimeOf } from '../../platform/fileTypes';
import { outOfReach } from '../../ui/Cover';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { radius } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { FilmFace } from './FilmFace';

interface Props {
  app: App;
  /** An address or a file of this device. */
  address: string;
  /** Where the address doesn't tell it: files that a browser has picked have no name. */
  type?: string;
  label: string;
  onPress: () => void;
  /** Its size, where it isn't that of a photo. */
  style?: StyleProp<ViewStyle>;
}
/** What has been made, to look at before and after it is handed in. */
export function WorkPreview({
  app,
  address,
  type = mimeOf(fileExtension(address)),
  label,
  onPress,
  style,
}: Props) {
  // In a window 800 high the photo frame starts at 800 * 0.42 = 336 high and so 448 wide; it may
  // shrink, and the ratio holds.
  const { height } = useWindow();
  // 'image/png' gives 'image'. A PDF is 'application/pdf', whose first half says too little, so
  // its ending is asked instead.
  const [kind] = type.split('/');
  const preview = (
    <Tap
      label={label}
      give={0.98}
      onPress={onPress}
      style={[styles.frame, style ?? [styles.photo, { flexBasis: height * 0.42 * PHOTO }]]}
    >
      <View pointerEvents="none" {...outOfReach(true)} style={styles.fill}>
        {kind === 'image' && <Photo address={address} />}
        {type.endsWith('pdf') && <Paper app={app} address={address} />}
        {(kind === 'video' || kind === 'audio') && <FilmFace address={address} size={64} />}
      </View>
    </Tap>
  );
  // flexBasis counts as a width only inside a row, which `middle` provides; with a style of its
  // own the frame goes straight into the caller's layout.
  return style ? preview : <View style={styles.middle}>{preview}</View>;
}
/**
 * A component of its own, so that the hook useSource runs for pictures only and never behind a
 * condition.
 */
const Photo = ({ address }: { address: string }) => (
  <Picture source={useSource(address)} fit="contain" style={StyleSheet.absoluteFill} />
);
function Paper({ app, address }: { app: App; address: string }) {
  const [file, setFile] = useState<string>();
  const [percent, setPercent] = useState(0);
  const [reading, setReading] = useState({ page: 1, numberOfPages: 0 });
  const [tries, setTries] = useState(0);
  useEffect(() => {
    // Each run of the effect has its own flag. Once the address changes, a retry starts or the
    // preview goes away, the cleanup lowers it, and a late file is dropped instead of replacing
    // the newer one.
    let isWanted = true;
    const wish = { onPercent: setPercent, isWanted: () => isWanted, isAgain: tries > 0 };
    void fetchPdf(address, wish).then((found) => isWanted && setFile(found));
    return () => {
      isWanted = false;
    };
  }, [address, tries]);
  const retry = () => {
    setFile(undefined);
    // `tries` is a dependency of the effect, so counting up fetches again, now with isAgain set.
    setTries(tries + 1);
  };
  return (
    <PdfPages
      isGlance
      language={app.state.language}
      {...{ file, percent, reading }}
      onRead={setReading}
      onRetry={retry}
    />
  );
}
/** Width through height. */
const PHOTO = 4 / 3;
/**
 * This is worked out while the module loads, so PHOTO has to stand above it.
 */
const styles = StyleSheet.create({
  middle: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  photo: { flexShrink: 1, aspectRatio: PHOTO },
  frame: {
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: '#ececf0',
  },
  fill: { flex: 1 },
});
