import * as DocumentPicker from 'expo-document-picker';

export type PickedDocument = {
  name: string;
  size: number;
  mimeType: string;
  uri: string;
  /** The browser's own file, which uploads take in place of `uri`. */
  file?: File;
};

/** An empty list when the person picked nothing. */
export const pickDocuments = async (options: {
  type: string;
  multiple: boolean;
}): Promise<PickedDocument[]> => {
  const result = await DocumentPicker.getDocumentAsync({ ...options, copyToCacheDirectory: true });
  if (result.canceled) return [];
  return result.assets.map((asset) => ({
    name: asset.name,
    size: asset.size ?? 0,
    mimeType: asset.mimeType ?? '',
    uri: asset.uri,
    file: asset.file,
  }));
};
