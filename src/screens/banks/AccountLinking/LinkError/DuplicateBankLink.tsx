import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { RockingCard } from '@/screens/banks/BankLinking/LessExpenses/RockingCard';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import { TRY_ANOTHER } from './errorCopy';
import { useLinkErrorMoves } from './useLinkErrorMoves';

const TALL_WINDOW = 800;

/** All that the bank has was linked before. */
export const DuplicateBankLink = ({ failure }: { failure: PlaidDropErrorParams }) => {
  const moves = useLinkErrorMoves(failure, 'duplicatelink');
  const isTall = useWindowDimensions().height >= TALL_WINDOW;
  return (
    <VelmorScreen
      withoutLogo
      withBack
      onBackPress={moves.onPressBack}
      useNewBackground
      hasExplicitStatusBar
      iOSStatusBarStyle={styles.statusBar}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={TRY_ANOTHER}
      primaryButtonOnPress={() => moves.onPressConnectAnotherBank(TRY_ANOTHER)}
    >
      <View style={styles.content}>
        <View style={styles.place}>
          <View style={styles.grid}>
            <assetIndex.W2LessSuitedGrid width="100%" />
          </View>
          <RockingCard style={[styles.box, { paddingVertical: isTall ? 58 : 44 }]}>
            <assetIndex.ShieldLockSuccess />
            <Text
              center
              fontWeight="SemiBold"
              fontSize={24}
              accessibilityRole="header"
              style={styles.heading}
            >
              This account is already connected
            </Text>
            <Text center color={themeColor.silver} style={styles.text}>
              {'You can try connecting another\ninstitution'}
            </Text>
          </RockingCard>
        </View>
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  statusBar: { backgroundColor: themeColor.onbRevampBgColor },
  content: { flex: 1, justifyContent: 'center' },
  place: { alignItems: 'center' },
  grid: { position: 'absolute', top: -129, left: 0, right: 0, pointerEvents: 'none' },
  box: { gap: 0, paddingHorizontal: 20, backgroundColor: themeColor.offBlack },
  heading: { marginTop: 32, marginBottom: 12, lineHeight: 32 },
  text: { lineHeight: 22 },
});
