/*
 * Frames a graph with a title, an optional menu of periods and a link that opens a sheet
 * explaining the figures. The chosen period belongs to the caller and passes through to the menu,
 * while the card itself only remembers whether the sheet is open. The graph comes in as children
 * and is not redrawn by the card for a new period; the caller does that in onChange.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DynamicBottomSheet } from '../BottomSheet';
import { type ClickLogEvent, PrimaryButton, Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { Card } from './Card';
import { DropDown } from './DropDown';
import { GRAPH_CARD_OPTIONS, type GraphCardOption } from './options';

type Props = {
  title: string;
  /** Without it the card has no menu of periods. */
  onChange?: (option: GraphCardOption) => void;
  /**
   * Shown as MONTHLY when left out.
   */
  value?: GraphCardOption;
  /** How the figures are worked out. */
  detail: string;
  /**
   * The base for the names of both events: "ivse" gives "ivse_how_is_it_calculated" for the link
   * and "ivse_dropdown_item" for a choice in the menu.
   */
  logEvent?: ClickLogEvent;
  children: ReactNode;
};

const OPTIONS = Object.values(GRAPH_CARD_OPTIONS).map((value) => ({ value, label: value }));
/**
 * Both the visible text and the title of the link, so the two cannot drift apart.
 */
const HOW = 'HOW IS IT CALCULATED';

export const GraphCard = (props: Props) => {
  const { title, onChange, value = GRAPH_CARD_OPTIONS.MONTHLY, detail, logEvent } = props;
  const [isExplaining, setIsExplaining] = useState(false);
  const close = () => setIsExplaining(false);
  // Without a logEvent this stays undefined. Only the name and the screen are taken over, so
  // extraParams reach the menu's event but not this one.
  const pressEvent = logEvent && {
    shortDesc: `${logEvent.shortDesc}_how_is_it_calculated`,
    screen: logEvent.screen,
  };
  return (
    <Card>
      <View style={styles.header}>
        <Text type="XS" accessibilityRole="header" level={2} style={styles.title}>
          {title}
        </Text>
        {onChange ? (
          <DropDown value={value} options={OPTIONS} onChange={onChange} logEvent={logEvent} />
        ) : null}
      </View>
      {props.children}
      <Touchable
        title={HOW}
        logEvent={pressEvent}
        hitSlop={HIT_SLOP}
        onPress={() => setIsExplaining(true)}
        style={styles.how}
      >
        <Text type="XS" color={themeColor.silver}>
          {HOW}
        </Text>
        <Icon type={Icon.TYPE.INFORMATION} size={Icon.SIZES.XXS} color={themeColor.silver} />
      </Touchable>
      <DynamicBottomSheet
        isVisible={isExplaining}
        title="How is it calculated"
        portalName="calculation"
        onClose={close}
      >
        <Text type="BASE" color={themeColor.offWhite}>
          {detail}
        </Text>
        <PrimaryButton title="Got it" onPress={close} containerStyle={styles.button} />
      </DynamicBottomSheet>
    </Card>
  );
};

/**
 * The reach upwards is less than the link's top margin of 12, so it ends 4 points short of the
 * graph above.
 */
const HIT_SLOP = { top: 8, bottom: 12, left: 12, right: 12 };

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 12 },
  title: { flex: 1 },
  how: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 4,
    marginTop: 12,
  },
  button: { marginTop: 24 },
});
