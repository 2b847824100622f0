import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { PendingAccount, PendingAccountInfo } from '@/contract/records/pendingAccounts';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { getCardUsageInfo } from '@/services/actions/accounts';
import { BankLogo } from '@/shared/BankLogo';
import { useIsShortWindow } from './useIsShortWindow';

type CardProps = {
  item: PendingAccount;
  institutionName?: string;
  institutionLogo?: string | null;
};

export const AccountCardRevamp = ({ item, institutionName = '', institutionLogo }: CardProps) => {
  const { name, mask, balance, card_usage_type } = item;
  const isShort = useIsShortWindow();
  const balanceLine = balance ? (
    <Text fontSize={themefonts.font14} color={themeColor.silver} style={!isShort && styles.balance}>
      {`Balance: ${CurrencyNumberFormatNoDec(balance)}`}
    </Text>
  ) : null;
  return (
    <View style={styles.card}>
      <View style={styles.strip}>
        <BankLogo
          bankName={institutionName}
          base64Uri={institutionLogo}
          customFontSize={themefonts.font12}
          style={styles.logo}
        />
        <Text
          fontWeight="SemiBold"
          fontSize={themefonts.font13}
          numberOfLines={1}
          style={styles.bank}
        >
          {institutionName}
        </Text>
        <Text fontSize={themefonts.font12} color={themeColor.velmorGreen}>
          {getCardUsageInfo(card_usage_type).card_title}
        </Text>
      </View>
      <LinearGradient colors={[themeColor.cardBlack, themeColor.offBlack]} style={styles.body}>
        <View style={styles.account}>
          <Text fontWeight="SemiBold" numberOfLines={2}>
            {name}
          </Text>
          <Text fontSize={themefonts.font14} color={themeColor.silver} style={styles.mask}>
            {`•••••• ${mask}`}
          </Text>
          {isShort ? null : balanceLine}
        </View>
        {isShort ? (
          balanceLine
        ) : (
          <Image source={assetIndex.expOcardChip} resizeMode="contain" style={styles.chip} alt="" />
        )}
      </LinearGradient>
    </View>
  );
};

type CarouselProps = {
  accounts: PendingAccount[];
  institution: PendingAccountInfo['institution'];
  /** The card in the window; only the screen moves it. */
  index: number;
};

export const AccountCardCarousel = ({ accounts, institution, index }: CarouselProps) => {
  const { width } = useWindowDimensions();
  const position = useSharedValue(index);
  useEffect(() => {
    position.value = withTiming(index);
  }, [index, position]);
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.value * width }],
  }));
  return (
    <View style={{ width, overflow: 'hidden' }}>
      <Animated.View style={[styles.row, { width: width * accounts.length }, moved]}>
        {accounts.map((account, place) => (
          <View key={account.id} aria-hidden={place !== index} style={[styles.slot, { width }]}>
            <AccountCardRevamp
              item={account}
              institutionName={institution.name}
              institutionLogo={institution.logo_base64_encoded}
            />
          </View>
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  slot: { paddingHorizontal: 16 },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.black80,
  },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  logo: { width: 24, height: 24, borderRadius: 12 },
  bank: { flex: 1, textTransform: 'uppercase' },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  account: { flex: 1 },
  mask: { marginTop: 4 },
  balance: { marginTop: 16 },
  chip: { width: 44, height: 34 },
});
