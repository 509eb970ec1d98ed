/*
 * Shows a unit's teaching material, one page for each paper. The papers are fetched and those of
 * unknown type dropped, so that each page has an icon, a label and a way to be drawn. Links and
 * documents appear as a door that opens them elsewhere, pictures right on the page with a button
 * to open the file. Title, link and file are chosen by region and voice each time a page is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { fetchTeachingResources, type PaperRecord } from '../api/series';
import { textOf } from '../app/pack';
import { fileFor, versionFor } from '../courses/voices';
import { openOutside } from '../grownUps/openOutside';
import type { PageTab } from '../lessons/frame/PageTabs';
import type { SectionFrameProps } from '../lessons/frame/SectionFrame';
import { newSection, type SectionParams, SectionScreen } from '../lessons/frame/SectionScreen';
import { DoorPage } from '../lessons/pieces/DoorPage';
import { openDocument } from '../media/openDocument';
import { ZoomablePicture } from '../media/viewers/ZoomablePicture';
import type { IconName } from '../ui/Icon';
import { RoundButton } from '../ui/RoundButton';
import { colors, shadow, space, touch } from '../ui/theme';
import { paperTexts } from './papers/texts';

declare module '../app/navigation' {
  interface RouteParams {
    WayfindResource: SectionParams;
  }
}

/**
 * The keys do three jobs: they decide which papers are kept, they make up the type of Paper, and
 * they name the label in the texts. A new kind needs an entry here, a text, and a look at
 * drawPage.
 */
const icons = {
  img_line_graph: 'pencil',
  img_cartoon: 'image',
  img_real: 'camera',
  url: 'globe',
  document: 'document',
} satisfies Record<string, IconName>;
interface Paper extends PaperRecord {
  type: keyof typeof icons;
}
/**
 * A paper without a type is turned away like one whose type isn't listed.
 */
const isKnown = (paper: PaperRecord): paper is Paper => (paper.type ?? '') in icons;

/** Pictures, pages and papers to teach a unit with. */
export class WayfindResource extends SectionScreen<SectionParams, Paper> {
  state = newSection<Paper>();

  protected fetchPages = async () => {
    const reply = await fetchTeachingResources(this.app, this.params.resourceId);
    // The rest of the reply passes through unchanged, so a failure is still seen as one.
    return { ...reply, data: reply.data.filter(isKnown) };
  };
  protected tabOf = ({ type }: Paper): PageTab => ({
    icon: icons[type],
    label: textOf(paperTexts, this.language, type),
  });
  protected frame = (): Partial<SectionFrameProps> => ({
    color: 'rgb(15,79,60)',
    ground: colors.white,
    emptyText: textOf(paperTexts, this.language, 'noContent'),
  });
  protected drawPage(paper: Paper) {
    const { region, rsLanguage } = this.params;
    // The version's fields lie over the paper's own, so whatever the version lacks, such as a
    // name, falls back to the paper.
    const own = { ...paper, ...versionFor(paper.lang, region, rsLanguage, 'lang') };
    // Looked up from the paper itself, not from the merged copy. The same address serves the
    // picture and the button that opens it.
    const file = fileFor(paper, region, rsLanguage, 'lang') ?? '';
    if (paper.type === 'url')
      return (
        <DoorPage
          kind="redirect"
          title={own.name ?? ''}
          address={own.link}
          onPress={() => openOutside(this.app, own.link ?? '')}
        />
      );
    // What gets past this is one of the three img_ kinds, which are all drawn as a picture.
    if (paper.type === 'document')
      return (
        <DoorPage kind="document" title={own.name ?? ''} onPress={() => void openDocument(this.app, file)} />
      );
    return (
      <View style={styles.picture}>
        <ZoomablePicture address={file} />
        <RoundButton
          icon="download"
          label={textOf(paperTexts, this.language, 'open')}
          size={touch}
          color={colors.white}
          fill="rgb(15,79,60)"
          onPress={() => void openDocument(this.app, file)}
          style={styles.open}
        />
      </View>
    );
  }
}
/**
 * The button is taken out of the layout and lies over the picture, which keeps the whole page.
 */
const styles = StyleSheet.create({
  picture: { flex: 1 },
  open: { position: 'absolute', top: space.l, right: space.l, ...shadow.lifted },
});
