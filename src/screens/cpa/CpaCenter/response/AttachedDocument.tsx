/*
 * Renders what a conversation shows about its document: the fields that differ from the user's
 * answers, and a box with the document's name and a way to fetch it. Both components only draw
 * what they are given. Fetching is left to the caller through onDownload, so loading and failures
 * are handled there.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { getDocType } from '@/constants/cpa';
import type { CpaMessage } from '@/contract/records/cpa';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * The extra_data of a message with null and undefined taken out, so a caller must have found a
 * document before it can pass one.
 */
export type DocumentRecord = NonNullable<CpaMessage['extra_data']>;

/** What differs between the user's answers and the document. */
export const MismatchedFields = ({ file_name = '', info_mismatch_fields }: DocumentRecord) => (
  <View style={styles.fields}>
    <Text numberOfLines={2}>{`Compare the following with your ${file_name}:`}</Text>
    {info_mismatch_fields?.map((field) => (
      <Text key={field}>{`•  ${field}`}</Text>
    ))}
  </View>
);

type Props = { document: DocumentRecord; taxYear?: number; onDownload: () => void };

/**
 * A document without a file_name is labelled by its doc_type and tax year, and gets no download
 * button.
 */
export const AttachedDocument = ({ document, taxYear, onDownload }: Props) => {
  const { file_name, doc_type } = document;
  return (
    <View style={styles.box}>
      <assetIndex.FileIcon width={24} height={24} />
      <View style={styles.texts}>
        <Text>{file_name || getDocType(doc_type, taxYear)}</Text>
        {file_name ? (
          <Touchable onPress={onDownload} style={styles.download}>
            <assetIndex.DownloadIcon width={16} height={16} />
            <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
              Download document
            </Text>
          </Touchable>
        ) : null}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { gap: 4, marginBottom: 12 },
  box: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black90,
  },
  texts: { flex: 1, gap: 4 },
  download: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
});
