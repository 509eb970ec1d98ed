import { Screen } from '../app/Screen';
import { GamePage } from '../media/viewers/GamePage';
import { WidePage } from '../media/viewers/WidePage';

interface Params {
  url: string;
}
declare module '../app/navigation' {
  interface RouteParams {
    WayfindWebView: Params;
  }
}

/** A game or another page that belongs to a lesson, with the way back above it. */
export class WayfindWebView extends Screen<Params> {
  static navigationOptions = () => ({ title: 'Web Viewer' });

  render() {
    return (
      <WidePage app={this.app} navigation={this.navigation}>
        <GamePage app={this.app} game={{ url: this.params.url }} onClose={this.navigation.goBack} />
      </WidePage>
    );
  }
}
