import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Icon } from '@/kit/Icon';
import { themeColor } from '@/kit/theme';
import type { InstitutionStatusMap } from '@/services/transactions/institutions';
import { BankLogo } from '@/shared/BankLogo';

/** The linked banks side by side, each with its state. */
export const BankLogoCard = ({
  plaidInstitutions,
}: {
  plaidInstitutions: InstitutionStatusMap;
}) => {
  const maxWidth = useWindowDimensions().width * 0.75;
  return (
    <View style={[styles.card, { maxWidth }]}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {[...plaidInstitutions].map(([id, { name, logo, is_processed }]) => (
          <View
            key={id}
            accessible
            accessibilityLabel={`${name ?? ''}: ${is_processed ? 'Done' : 'In progress'}`}
          >
            <BankLogo
              base64Uri={logo}
              bankName={name ?? ''}
              customFontSize={20}
              style={[styles.logo, is_processed !== true && styles.dimmed]}
            />
            <View style={styles.badge}>
              {is_processed ? (
                <Icon type="TICK_FILLED" color={themeColor.velmorGreen} size="XS" />
              ) : (
                <Image source={assetIndex.yellowLoader} style={styles.loader} />
              )}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    borderRadius: 12,
    backgroundColor: themeColor.black80,
    overflow: 'hidden',
  },
  row: { gap: 16, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 20 },
  logo: { width: 34, height: 34, borderRadius: 17 },
  dimmed: { opacity: 0.3 },
  badge: { position: 'absolute', right: 0, bottom: -10, left: 0, alignItems: 'center' },
  loader: { width: 20, height: 20 },
});
