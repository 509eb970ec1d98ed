import { initialFrame, type MediaFrameState } from '../MediaFrame';
import { FileViewer, type FileViewerProps } from './FileViewer';
import { fetchPdf } from './fetchPdf';
import { PdfPages, type Reading } from './PdfPages';

interface Props extends FileViewerProps {
  /** An address or a local path; read once. */
  pdfUrl: string;
}
interface State extends MediaFrameState, Reading {
  pdfFile?: string;
}
export class EmbeddedPDFViewer extends FileViewer<Props, State> {
  protected readonly entry = 'EmbeddedPDFViewer';
  state: State = { ...initialFrame(), page: 0, numberOfPages: 0 };

  componentDidMount(): void {
    super.componentDidMount();
    fetchPdf(this.props.app, this.props.pdfUrl).then((pdfFile) => {
      this.setState({ pdfFile });
      this.openWide();
    });
  }
  /** A document comes and goes at once. */
  protected pace() {
    return { ...super.pace(), fade: 0 };
  }
  protected content() {
    const { pdfFile } = this.state;
    return (
      pdfFile && <PdfPages file={pdfFile} reading={this.state} onRead={(reading) => this.setState(reading)} />
    );
  }
}
