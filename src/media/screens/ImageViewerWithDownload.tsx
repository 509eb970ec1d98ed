import { Screen, type ScreenProps } from '../../app/Screen';
import { ShareButton } from '../viewers/ShareButton';
import { endingOf } from '../viewers/shareMedia';
import { ZoomablePicture } from '../viewers/ZoomablePicture';

interface Params {
  /** An address or a local path. */
  imageUrl: string;
  /** Only false takes the share button away. */
  isDownload?: boolean;
}
const pictureEnding = (address: string): string =>
  ['jpg', 'jpeg', 'png'].find((ending) => ending === endingOf(address)) ?? 'png';

export class ImageViewerWithDownload extends Screen<Params> {
  static navigationOptions = ({ app, navigation }: ScreenProps) => {
    const { imageUrl, isDownload } = navigation.params;
    return {
      title: 'Image Viewer',
      right: isDownload !== false && (
        <ShareButton app={app} address={imageUrl} ending={pictureEnding(imageUrl)} />
      ),
    };
  };
  render() {
    return <ZoomablePicture address={this.params.imageUrl} />;
  }
}
