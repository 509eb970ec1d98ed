/*
 * Shows one unit as a menu: the unit's record is loaded first, its items after it, and both stay
 * in the state beside the progress and the sections opened from here. The voice, the grown-ups'
 * door and the teaching point live in the navigation params instead, so that the header, which has
 * no access to the state, and the page follow the same setParams. Opening a section hands it
 * changed params. On the way back the record is loaded again only if something was learned that it
 * doesn't show yet.
 */
import { StyleSheet, View } from 'react-native';
import { DONE, isOutage } from '../api/ask';
import type { ResourceItemRecord, ResourceRecord } from '../api/records';
import { fetchResource, fetchResourceItems } from '../api/resources';
import { countUsage } from '../api/usage';
import { clearCache } from '../app/cache';
import { chooseVoice } from '../app/launcher/chooseVoice';
import type { ResourceLaunchParams } from '../app/launcher/launchParams';
import { nameOfVoice, type VoiceLanguage } from '../app/launcher/voices';
import { isBetterTurned } from '../app/layout';
import { textOf } from '../app/pack';
import { Screen, type ScreenProps } from '../app/Screen';
import { askPerson, tellTrouble } from '../app/talk';
import { ListState, type Progress, progressAfter } from '../courses/ListState';
import type { SectionCode } from '../courses/sections';
import { courseTexts } from '../courses/texts';
import { lessonLanguage } from '../courses/voices';
import { hasLearned } from '../lessons/frame/learned';
import type { SectionParams } from '../lessons/frame/SectionScreen';
import { sectionRoutes } from '../lessons/frame/sectionRoutes';
import { modeTitle } from '../lessons/playMode';
import { playEffect } from '../ui/sounds';
import { colors } from '../ui/theme';
import { type Entry, GrownUps } from './menu/GrownUps';
import { GrownUpsButton } from './menu/GrownUpsButton';
import { openItem } from './menu/openItem';
import type { CardState } from './menu/SectionMark';
import { TeachingPoint } from './menu/TeachingPoint';
import { type MenuText, menuTexts } from './menu/texts';
import { UnitMenu } from './menu/UnitMenu';
import {
  cardsOf,
  gameAfterFilm,
  hasMark,
  isDone,
  papersOf,
  rowsOf,
  type UnitPapers,
  unitWords,
} from './menu/unit';

/**
 * Merges this route into the shared RouteParams, so the type of its params is declared beside the
 * screen that reads them.
 */
declare module '../app/navigation' {
  interface RouteParams {
    WayfindInfo: ResourceLaunchParams;
  }
}

/**
 * Also gives the state its type, hence the casts on undefined and the empty arrays. Each new
 * screen starts from this same object, so its arrays must be replaced, not pushed to.
 */
const initialState = {
  record: undefined as ResourceRecord | undefined,
  /** Nothing where they didn't come. */
  items: [] as ResourceItemRecord[] | undefined,
  progress: 'busy' as Progress,
  /** Sections that the child has looked into from here. */
  opened: [] as SectionCode[],
};

/** The menu of a unit: its film, its other sections, and behind a button what is for grown-ups. */
export class WayfindInfo extends Screen<ResourceLaunchParams, typeof initialState> {
  /**
   * Static, so there is no screen to ask: the language is worked out from the params here, just as
   * the getter further down does it.
   */
  static navigationOptions = ({ navigation }: ScreenProps) => {
    const { region, rsLanguage, displayHiddenMenu } = navigation.params as ResourceLaunchParams;
    const language = lessonLanguage(region, rsLanguage);
    // Closes the teaching point whether the door opens or shuts, so that the two don't lie over
    // each other after a press.
    const toggle = () =>
      navigation.setParams({ displayHiddenMenu: !displayHiddenMenu, displayTeachingPoint: false });
    return {
      title: textOf(menuTexts, language, 'courseMenu'),
      right: (
        <GrownUpsButton
          label={textOf(menuTexts, language, 'forGrownUps')}
          isOpen={displayHiddenMenu}
          onPress={toggle}
        />
      ),
    };
  };
  state = initialState;

  protected onMount(): void {
    // The counting starts now, and what it returns is kept for the close. The cache below is only
    // cleared at the close, hence the arrow around it.
    this.atClose(countUsage(this.app, this.params.resourceId));
    this.atClose(() => void clearCache());
    void this.load();
  }
  onReturn(): void {
    const { record } = this.state;
    // With MAIN learned on the device but not yet done in the record, this holds and a load
    // follows. Once the record has it too, returning costs no request. Without a record anything
    // learned is enough.
    const isNews = (code: SectionCode) => this.hasLearned(code) && !(record && isDone(record, code));
    if ((Object.keys(sectionRoutes) as SectionCode[]).some(isNews)) void this.load();
  }

  /**
   * Refreshes the record alone, without the busy state, the items or a message about trouble.
   * Before the first record there is nothing to refresh, so it returns undefined.
   */
  protected catchUp = async () => {
    if (!this.state.record) return undefined;
    const reply = await this.latest(fetchResource(this.app, this.params.resourceId));
    if (reply?.result === DONE) this.setState({ record: reply.data });
    return reply;
  };
  private load = async (): Promise<void> => {
    const { resourceId } = this.params;
    const asked = fetchResource(this.app, resourceId);
    // Only the first load shows as busy. With a record already there the menu stays in view while
    // the new one is fetched.
    const reply = await this.latest(this.state.record ? asked : this.whileBusy(asked));
    if (!reply) return;
    if (reply.result === DONE) {
      this.setState({ record: reply.data, progress: 'done' });
      // Done before the items are awaited, so a slow second request doesn't hold it up.
      for (const { code } of cardsOf(reply.data)) this.app.prepare(sectionRoutes[code]);
      await this.takeItems(this.fetchItems());
    } else if (!this.state.record) {
      // Reached only without a record: a failed reload leaves the old menu standing and says
      // nothing. The retry in the message is this same method.
      this.setState({ progress: progressAfter(this.app, reply) });
      if (isOutage(reply))
        void tellTrouble(this.app, reply, { retry: this.load, texts: menuTexts, language: this.language });
    }
  };

  private fetchItems = () => fetchResourceItems(this.app, this.params.resourceId);
  /**
   * Takes the running request rather than starting one, so that a caller can wrap it in whileBusy
   * first, as openItem does.
   */
  private async takeItems(asked: ReturnType<typeof this.fetchItems>): Promise<void> {
    const { result, data } = await asked;
    // The screen may have closed during the wait, and then its state is left alone.
    if (this.isClosed) return;
    // What is there already stays.
    const seen = this.state.items?.length ? this.state.items : undefined;
    // Three items and a failed refresh leave the three. An empty list and a failure give
    // undefined, which rowsOf can tell from a successful but empty reply.
    this.setState({ items: result === DONE ? data : seen });
  }

  private get language() {
    return lessonLanguage(this.params.region, this.params.rsLanguage);
  }
  private say = (key: MenuText, names?: Record<string, string>): string =>
    textOf(menuTexts, this.language, key, names);
  /**
   * News has names of its own for MAIN and MC only; its other sections, and those of other units,
   * use the course texts.
   */
  private labelOf = (code: SectionCode): string =>
    this.params.resourceType === 'news' && (code === 'MAIN' || code === 'MC')
      ? this.say(`news.${code}`)
      : textOf(courseTexts, this.language, code);

  /**
   * Inside the arrow the bare name is the imported function, not this field. It answers from the
   * app, so it can be ahead of the record.
   */
  private hasLearned = (code: SectionCode): boolean =>
    hasLearned(this.app, this.params.resourceId, sectionRoutes[code]);
  /**
   * Only trekway units get a state. Done is tested first, so a section that was opened and then
   * learned reads 'done'; one opened but not learned reads 'begun' for as long as this screen
   * lives.
   */
  private stateOf = (record: ResourceRecord, code: SectionCode): CardState | undefined => {
    if (this.params.resourceType !== 'trekway') return undefined;
    if (hasMark(record, code) || this.hasLearned(code)) return 'done';
    return this.state.opened.includes(code) ? 'begun' : 'new';
  };
  private celebrate = (): void => playEffect('right');

  /** A copy: what the section changes for itself doesn't come back. */
  private sectionParams(code: SectionCode): SectionParams {
    const { record, items } = this.state;
    const isAutoPlay = code !== 'EXPLORE' && this.app.state.autoPlayNextEnabled;
    // The params come first so that the fields after them win. A section counts as completed if
    // either the record or the device says so, since the record may lag behind until the next
    // load.
    return {
      ...this.params,
      displayHiddenMenu: false,
      sectionStr: this.labelOf(code),
      sectionCompleted: Boolean(record && isDone(record, code)) || this.hasLearned(code),
      rightButtonTitle: modeTitle(this.params, isAutoPlay),
      scienceSpecialGame: gameAfterFilm(this.params.resourceType, items),
      fullscreen: false,
    };
  }
  private open = async (code: SectionCode): Promise<void> => {
    // Waits for the person before going on, but whatever the answer is, the section opens
    // afterwards.
    if (code === 'EXPLORE' && isBetterTurned(this.app.state))
      await askPerson(this.app, this.app._langPack, 'screenLocked');
    // The second of two quick taps finds the section open.
    if (!this.isOnTop()) return;
    // Works from the latest list, so openings in quick succession aren't lost. A code may be in it
    // twice, which does no harm as the list is only searched.
    this.setState(({ opened }) => ({ opened: [...opened, code] }));
    this.navigation.push(sectionRoutes[code], this.sectionParams(code));
  };

  private closeDoor = (): void => this.navigation.setParams({ displayHiddenMenu: false });
  /**
   * The door is shut here for the return to this menu, and shut again in the copy, which is made
   * from this.params and might otherwise still carry it open.
   */
  private openPapers(route: UnitPapers['route'], sectionStr: string): void {
    this.closeDoor();
    this.navigation.navigate(route, { ...this.params, displayHiddenMenu: false, sectionStr });
  }
  private entries(): Entry[] {
    const { record } = this.state;
    const { region, resourceType, rsLanguage, langDisplayArray } = this.params;
    // Without a record there are no papers, but the entry for the voice can still be offered.
    const papers = record ? papersOf(record, resourceType) : [];
    const entries: Entry[] = papers.map(({ icon, route, name }) => {
      const label = this.say(name);
      return { icon, label, onPress: () => this.openPapers(route, label) };
    });
    const voice =
      rsLanguage === 'english'
        ? this.say('inEnglish')
        : nameOfVoice({ region, language: this.language }, rsLanguage);
    // A single voice leaves nothing to choose, so the entry is left out.
    if (langDisplayArray.length > 1)
      entries.push({ icon: 'language', label: this.say('language', { voice }), onPress: this.askVoice });
    return entries;
  }
  private askVoice = (): void => {
    this.closeDoor();
    chooseVoice(this.app, this.say('chooseLanguage'), this.params, this.changeVoice);
  };
  /**
   * No request is needed: the record holds the words for each voice, and drawing picks them by the
   * params. The title is computed with the new voice passed in, because this.params still has the
   * old one at this point. The teaching point opens again in the new voice.
   */
  private changeVoice = (rsLanguage: VoiceLanguage): void => {
    const { record } = this.state;
    const { region, resourceTitle } = this.params;
    this.navigation.setParams({
      rsLanguage,
      voLanguage: rsLanguage,
      displayTeachingPoint: true,
      resourceTitle: record ? unitWords(record, region, rsLanguage).title : resourceTitle,
    });
  };

  /**
   * A 'missing' row asks for the items again, this time shown as busy. The guide goes the way of
   * the papers, and the bare openItem at the end is the imported function.
   */
  private openItem = (item: ResourceItemRecord): void => {
    if (item.item_type === 'missing') void this.takeItems(this.whileBusy(this.fetchItems()));
    else if (item.item_type === 'guide') this.openPapers('WayfindGuide', this.say('row.guide'));
    else openItem(this.app, item, this.params);
  };

  render() {
    const { record, items, progress } = this.state;
    const { region, rsLanguage, resourceType, displayTeachingPoint, displayHiddenMenu } = this.params;
    // Stays undefined until the record is there, which also keeps the teaching point away while
    // ListState is shown.
    const words = record && unitWords(record, region, rsLanguage);
    return (
      <View style={styles.page}>
        {record && words ? (
          <UnitMenu
            title={words.title}
            record={record}
            rows={rowsOf(resourceType, items)}
            lesson={this.params}
            labelOf={this.labelOf}
            stateOf={(code) => this.stateOf(record, code)}
            onOpen={this.open}
            onOpenItem={this.openItem}
            onDone={this.celebrate}
          />
        ) : (
          <View style={styles.state}>
            <ListState
              isLesson
              app={this.app}
              progress={progress}
              text={this.say('noContent')}
              onRetry={this.load}
            />
          </View>
        )}
        {words?.teachingPoint && displayTeachingPoint && (
          <TeachingPoint
            title={words.title}
            heading={this.say('teachingPoint')}
            text={words.teachingPoint}
            onClose={() => this.navigation.setParams({ displayTeachingPoint: false })}
          />
        )}
        <GrownUps
          name={this.say('forGrownUps')}
          isOpen={displayHiddenMenu}
          entries={this.entries()}
          onClose={this.closeDoor}
        />
      </View>
    );
  }
}
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  state: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
