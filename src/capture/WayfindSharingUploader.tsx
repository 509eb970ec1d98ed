/*
 * Asks for a photo or video as soon as the page opens, then closes the page with the work that
 * came, or goes back when none did. Meanwhile a title on black is shown, picked by the same `tool`
 * parameter that tells makeWork where to take from.
 */
import { StyleSheet, View } from 'react-native';
import { textOf } from '../app/pack';
import { HeardTitle } from '../ui/HeardTitle';
import { colors } from '../ui/theme';
import { makeWork } from './handIn';
import { Tool, type ToolParams } from './Tool';
import { captureTexts } from './texts';
import type { Work } from './work';

interface Params extends ToolParams<Work> {
  tool: 'photoCamera' | 'videoCamera';
}
declare module '../app/navigation' {
  interface RouteParams {
    WayfindSharingUploader: Params;
  }
}

/** The camera as a page of its own, for whoever opens it by its route. It closes with what was taken. */
export class WayfindSharingUploader extends Tool<Work, Params> {
  protected onOpen(): void {
    void this.take();
  }
  private async take(): Promise<void> {
    const work = await makeWork(this.app, { from: [this.params.tool], language: this.language });
    // The page may have closed during the wait; it must not be left twice.
    if (this.isClosed) return;
    if (work) this.finish(work);
    else this.navigation.goBack();
  }
  render() {
    return (
      <View style={styles.ground}>
        <HeardTitle text={textOf(captureTexts, this.language, this.params.tool)} />
      </View>
    );
  }
}
const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: colors.black } });
