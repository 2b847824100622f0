import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { StatementStatus } from '@/constants/taxProfileVocabulary';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Animation } from '@/platform/animation';
import type { InstitutionStatusMap } from '@/services/transactions/institutions';
import { BankLogo } from '@/shared/BankLogo';
import type { StatementRow } from '../data/followAnalysis';

const MARKS = {
  working: { label: 'In progress', icon: null },
  done: { label: 'Done', icon: <Icon type="TICK_FILLED" color={themeColor.velmorGreen} /> },
  failed: { label: 'Failed', icon: <Icon type="ERROR_FILLED" color={themeColor.errorRed} /> },
};

const Row = (props: { picture: ReactNode; name: string; mark: keyof typeof MARKS }) => {
  const { label, icon } = MARKS[props.mark];
  return (
    <View accessible accessibilityLabel={`${props.name}: ${label}`} style={styles.row}>
      {props.picture}
      <Text numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
        {props.name}
      </Text>
      {icon ?? <Animation source={animationIndex.dashedCircularLoader} style={styles.loader} />}
    </View>
  );
};

export const BankList = ({ plaidInstitutions }: { plaidInstitutions: InstitutionStatusMap }) =>
  [...plaidInstitutions].map(([id, { name, logo, is_processed }]) => (
    <Row
      key={id}
      name={name ?? ''}
      mark={is_processed ? 'done' : 'working'}
      picture={
        <BankLogo
          base64Uri={logo}
          bankName={name ?? ''}
          customFontSize={14}
          style={[styles.logo, is_processed !== true && styles.dimmed]}
        />
      }
    />
  ));

const markOf = ({ status }: StatementRow) => {
  if (status === StatementStatus.SUBMITTED) return 'working';
  return status === StatementStatus.ERROR ? 'failed' : 'done';
};

export const StatementList = ({ uploadedStatements }: { uploadedStatements: StatementRow[] }) =>
  uploadedStatements.map((statement) => (
    <Row
      key={statement.name}
      name={statement.name}
      mark={markOf(statement)}
      picture={<Icon type="DOCUMENT" color={themeColor.white} />}
    />
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 40 },
  name: { flex: 1, lineHeight: 24 },
  loader: { width: 24, height: 24 },
  logo: { width: 24, height: 24, borderRadius: 12 },
  dimmed: { opacity: 0.3 },
});
