import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { colors, radius, space } from '../../ui/theme';
import { FileFace } from './FileTile';
import { fileKind, fileLooks } from './fileKinds';

/** The store makes pictures of films; where it can't, there is only a sound. */
const SNAPSHOT = 'x-oss-process=video/snapshot';

interface Props {
  cover?: string | null;
  file?: string | null;
}
/** What a child has made, in a list of many: its picture, and in the corner what it is. */
export function WorkCover({ cover, file }: Props) {
  const [isMissing, setMissing] = useState(false);
  if (!cover && file) return <FileFace address={file} />;
  const kind = isMissing && cover?.includes(SNAPSHOT) ? 'audio' : fileKind(file ?? '');
  const { icon, color } = kind ? fileLooks[kind] : { icon: 'document' as const, color: colors.inkSoft };
  return (
    <>
      <Picture
        source={cover}
        style={styles.picture}
        onLoad={() => setMissing(false)}
        onError={() => setMissing(true)}
      />
      <View style={[styles.kind, { backgroundColor: color }]}>
        <Icon name={icon} size={20} color={colors.white} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1 },
  kind: { position: 'absolute', top: space.s, right: space.s, padding: 6, borderRadius: radius.s },
});
