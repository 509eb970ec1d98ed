/*
 * Fetches a PDF, widens the viewer and only then hands the file to PdfPages, so that the pages
 * open in their final place. The state holds the frame and the reading together: PdfPages reports
 * each page through onRead and starts from that page when it is mounted anew.
 */
import { initialFrame, type MediaFrameState } from '../MediaFrame';
import { FileViewer, type FileViewerProps } from './FileViewer';
import { fetchPdf } from './fetchPdf';
import { PdfPages, type Reading } from './PdfPages';

interface Props extends FileViewerProps {
  /** An address or a local path. */
  pdfUrl: string;
}
interface State extends MediaFrameState, Reading {
  pdfFile?: string;
  percent: number;
}
export class EmbeddedPDFViewer extends FileViewer<Props, State> {
  state: State = { ...initialFrame(), page: 0, numberOfPages: 0, percent: 0 };

  componentDidMount(): void {
    super.componentDidMount();
    this.fetch();
  }
  componentDidUpdate({ pdfUrl }: Props): void {
    if (pdfUrl !== this.props.pdfUrl) this.fetch();
  }

  componentWillUnmount(): void {
    super.componentWillUnmount();
    this.isClosed = true;
  }
  private isClosed = false;

  private fetch = async (isAgain = false): Promise<void> => {
    const { pdfUrl } = this.props;
    // Without a file PdfPages goes back to its download ring, and the next document starts without
    // the old page.
    this.setState({ pdfFile: undefined, page: 0, numberOfPages: 0, percent: 0 });
    // The address is the one taken before the wait. If a.pdf arrives after the viewer has been
    // closed or given b.pdf, its file and percents are dropped.
    const isWanted = () => !this.isClosed && pdfUrl === this.props.pdfUrl;
    const onPercent = (percent: number) => isWanted() && this.setState({ percent });
    const pdfFile = await fetchPdf(pdfUrl, { onPercent, isWanted, isAgain });
    if (isWanted()) this.openWide(() => this.setState({ pdfFile }));
  };
  /** A document comes and goes at once. */
  protected pace() {
    return { fade: 0, settle: 0 };
  }
  protected content() {
    const { pdfFile, percent, isFreezing } = this.state;
    // On its way to another place it would be opened twice.
    if (isFreezing) return null;
    return (
      <PdfPages
        language={this.props.app.state.language}
        file={pdfFile}
        percent={percent}
        reading={this.state}
        onRead={(reading) => this.setState(reading)}
        onRetry={() => void this.fetch(true)}
      />
    );
  }
}
