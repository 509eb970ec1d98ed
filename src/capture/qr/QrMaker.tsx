/*
 * Lets a person pick a colour, draws the code in it and saves the result as a picture. A change of
 * colour, link or title runs the effect, which has the hidden press print a new sheet; the data
 * address that comes back is both shown and saved. Until the first one arrives, the picture is
 * empty and the save button is disabled.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { checkMultiplePermissions } from '../../app/permissions';
import { askPerson, say } from '../../app/talk';
import { bytesOfPicture } from '../../platform/base64';
import { files } from '../../platform/files';
import { library } from '../../platform/library';
import { ownPicture } from '../../platform/ownPicture';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Tap } from '../../ui/Tap';
import { colors, radius, space, touch } from '../../ui/theme';
import { useIsHere } from '../../ui/useIsHere';
import { useWindow } from '../../ui/window';
import { PressView } from '../press/Press';
import type { Press } from '../press/Press.types';
import { QR_RATIO, qrSheet } from './qrSheet';
import { type QrText, qrTexts } from './texts';

/**
 * The first is the one to start with. Each value is also its swatch's key and label, so none may
 * appear twice.
 */
const COLORS = [
  '#000000',
  '#2B63C4',
  '#5A9632',
  '#D13636',
  '#7A3BCC',
  '#d98423',
  '#9f00ab',
  '#19a635',
  '#3e44f7',
  '#f71e1e',
];
interface Props {
  app: App;
  link: string;
  title: string;
  onClose: () => void;
}
/** A picture of a code, in a colour to choose, for the photo library. */
export function QrMaker({ app, link, title, onClose }: Props) {
  const { width, height } = useWindow();
  // Filled before the effect below runs, as a child's handle is attached before its parent's
  // effects. Orders placed before the press's page has loaded wait there.
  const press = useRef<Press>(null);
  const [color, setColor] = useState(COLORS[0]);
  const [picture, setPicture] = useState('');
  const isHere = useIsHere();
  const word = (key: QrText) => say(app, qrTexts, key);

  useEffect(() => {
    const draw = async () => {
      // The press takes pictures only as data addresses, so the logo is read and encoded first.
      const logo = `data:image/png;base64,${await files.base64(await ownPicture(pictures.logo as number))}`;
      setPicture((await press.current?.print(qrSheet({ link, title, color, logo }))) ?? '');
    };
    // Closing the screen also rejects a print still under way, so this can run when nobody is
    // there to be told. Otherwise the screen closes once the message is answered.
    draw().catch(() => {
      if (isHere()) void askPerson(app, qrTexts, 'invalidQRCode').then(onClose);
    });
  }, [link, title, color]);

  const save = () =>
    checkMultiplePermissions(app, 'savedPhoto', async () => {
      // The library is given a path, not bytes, so the picture is written to the caches first. The
      // name is fixed: each save uses the same path.
      const path = files.at('caches', 'some-name.png');
      // An error in writing or in saving ends up as false, so the person gets an answer either
      // way.
      const isSaved = await files
        .write(path, [bytesOfPicture(picture)])
        .then(() => library.savePhoto(path))
        .catch(() => false);
      await askPerson(app, qrTexts, isSaved ? 'saved' : 'noMediaPermission');
      // After a failure the maker stays open with its picture, and saving can be tried again.
      if (isSaved) onClose();
    });
  // Height counts as well: a window of 390 by 844 gives 350 from its width, one of 844 by 390
  // gives (390 - 230) / 1.25 = 128.
  const side = Math.min(width - 40, (height - 230) / 1.25, 460);
  return (
    <Layer name={title} onBack={onClose}>
      <View style={[styles.card, { width: side }]}>
        <View style={styles.colors}>
          {COLORS.map((one) => (
            <Tap key={one} label={one} onPress={() => setColor(one)} style={styles.swatch}>
              <View style={[styles.color, { backgroundColor: one }]}>
                {one === color && <Icon name="check" size={18} color={colors.white} />}
              </View>
            </Tap>
          ))}
        </View>
        {picture !== '' && <Picture source={picture} fit="contain" ratio={QR_RATIO} label={title} />}
      </View>
      <View style={styles.buttons}>
        <Button icon="save" title={word('save')} onPress={save} disabled={!picture} />
        <Button kind="plain" title={word('cancel')} onPress={onClose} />
      </View>
      <PressView ref={press} />
    </Layer>
  );
}

const styles = StyleSheet.create({
  card: { padding: space.s, borderRadius: radius.l, backgroundColor: colors.white, overflow: 'hidden' },
  colors: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  swatch: { width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
  color: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: space.m, marginTop: space.l },
});
