/*
 * Shows an invitation card whose look depends on the flow it stands in, and opens the invitation
 * screen on a tap. Both looks share the same logging and the same handler, so events carry the
 * flow as their source whichever card is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent, logInfoEvent } from '@/services/analytics/events';
import { Touchable } from '../Buttons';
import { useAppNavigation } from '../navigation/useAppNavigation';
import { Text } from '../Text';
import { TextDecorator } from '../TextDecorator';
import { themeColor } from '../theme';
import { getReferEarnCopies, REFER_AND_EARN_FLOWS, type ReferAndEarnFlow } from './copies';
import { ReferAndEarnTaxRecommendation } from './ReferAndEarnTaxRecommendation';

/** A card that leads to the invitation of friends. */
export const AwareViewWithEvent = ({ flow }: { flow: ReferAndEarnFlow }) => {
  const navigation = useAppNavigation();
  // Logs on mount and again when the flow changes, but not on other renders. It stands above the
  // branch on flow, so it covers both cards and the order of hooks stays fixed.
  useEffect(() => {
    logInfoEvent({ short_desc: 'ReferInterventionSeen', extraParams: { source: flow } });
  }, [flow]);
  // The click is logged before the navigation starts.
  const openInvitation = () => {
    logClickEvent({
      short_desc: 'ReferInterventionClick',
      text: 'Invite now',
      type: CLICK_EVENT_TYPE.CARD,
      extraParams: { source: flow },
    });
    navigation.navigate('ReferAndEarnInvite');
  };
  // This flow has a card of its own, which gets the handler as onInvite; the other flows take
  // their headline from getReferEarnCopies.
  if (flow === REFER_AND_EARN_FLOWS.TAX_RECOMMENDATION)
    return <ReferAndEarnTaxRecommendation onInvite={openInvitation} />;
  // An activeOpacity of 1 keeps the card from dimming while it is pressed.
  return (
    <Touchable activeOpacity={1} onPress={openInvitation}>
      <LinearGradient colors={[themeColor.black80, themeColor.black90]} style={cardStyles.card}>
        <assetIndex.ReferAndEarnGiftBox width={65} height={55} />
        <View style={cardStyles.headline}>
          <TextDecorator {...getReferEarnCopies(flow).h1} />
        </View>
        <View style={cardStyles.tag}>
          <Text fontWeight="Bold" color={themeColor.black} style={cardStyles.tagText}>
            NEW
          </Text>
        </View>
      </LinearGradient>
    </Touchable>
  );
};

/**
 * The tag sits flush in the top right corner, and the card's hidden overflow cuts it to the
 * rounded edge.
 */
const cardStyles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    overflow: 'hidden',
    borderRadius: 12,
  },
  headline: { flex: 1 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: themeColor.velmorGreen,
  },
  tagText: { fontSize: 10, lineHeight: 16 },
});
