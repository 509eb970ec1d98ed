import { Component } from 'react';
import type { App } from '../../../app/App';
import { closeDialog } from '../../../app/openDialogs';
import { type Home, type HomeState, homeState } from '../homeState';
import { HomeNews } from './HomeNews';
import { NewsWindow } from './News';

declare module '../../../app/dialogProps' {
  interface DialogProps {
    HomeNews: object;
  }
}

/** The notices of the home, over whatever is open; where there are none it says so. */
export class NewsDialog extends Component<{ app: App }, HomeState> implements Home {
  state: HomeState = { ...homeState };
  private readonly news = new HomeNews(this);

  get app(): App {
    return this.props.app;
  }
  get navigation(): Home['navigation'] {
    return this.app.state.navigator as Home['navigation'];
  }
  componentDidMount(): void {
    void this.news.fetch(true);
  }

  /** Once the notices are closed, or there have been none, the dialog is over. */
  change = async (fields: Partial<HomeState>): Promise<void> => {
    await new Promise<void>((done) => this.setState(fields as HomeState, done));
    if (fields.displayNews === false) closeDialog(this.app, 'HomeNews');
  };
  render() {
    return <NewsWindow home={this} news={this.news} visible={this.state.displayNews} />;
  }
}
