import { Asset } from 'expo-asset';

/** Where a picture that comes with the app lies. */
export async function ownPicture(picture: number): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(picture).downloadAsync();
  return localUri ?? uri;
}
