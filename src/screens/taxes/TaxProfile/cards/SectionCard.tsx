/*
 * Draws the frame that the section cards share: a divider, a coloured bar with the heading, an
 * Edit button and the rows of labels and values. A card passes its own props through and adds
 * section, heading and rows. Hidden rows are filtered out here, and empty values get their
 * replacement text here, so the cards need no layout of their own. A press on Edit is logged first
 * and then handed to onPressEdit.
 */
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Divider } from '@/kit/Divider';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import type { TaxProfileAnswerMap } from '@/store/slices/taxProfile';
import { emptyFieldValue, SECTION_COLOR } from '@/taxProfile/editorTexts';
import type { TaxProfileFlow, TaxProfileSection } from '@/taxProfile/sections';

export type SectionEditTarget = { section: TaxProfileSection; taxProfileFlow?: TaxProfileFlow };

export type SectionCardProps = {
  taxProfile: TaxProfileAnswerMap;
  taxProfileRules: Readonly<Record<string, unknown>>;
  disabled: boolean;
  onPressEdit: (target: SectionEditTarget) => void;
  taxProfileFlow?: TaxProfileFlow;
};

/**
 * The label also serves as the React key, so it has to be unique within a card.
 */
export type SectionRow = {
  label: string;
  /** Several lines as a list. An empty one shows the text for missing answers. */
  value: string | readonly string[];
  /**
   * Replaces the general text for a missing answer, for this row alone.
   */
  emptyText?: string;
  /** By default it is. */
  isShown?: boolean;
};

/**
 * Only what the frame itself uses is picked. Cards may still spread their full props into it; the
 * rest is ignored.
 */
type Props = Pick<SectionCardProps, 'disabled' | 'onPressEdit' | 'taxProfileFlow'> & {
  section: TaxProfileSection;
  /**
   * May hold one line break for the layout. The accessibility label turns it into a space, so
   * "Personal expenses &\ndeductions" is read as "Edit Personal expenses & deductions".
   */
  heading: string;
  rows: readonly SectionRow[];
  /** Reports the press. */
  logEdit?: () => void;
};

const logSectionEdit = (section: TaxProfileSection) =>
  logClickEvent({
    short_desc: 'tax_profile_edit',
    text: 'Edit',
    type: CLICK_EVENT_TYPE.TEXT,
    extraParams: { section_name: section },
  });

/**
 * length works for a text and for a list alike, so "" and [] both count as empty. Wrapping and
 * flattening then gives one line for a text and one per entry for a list. The line is its own key,
 * so the entries of a list have to differ.
 */
const Row = ({ label, value, emptyText = emptyFieldValue }: SectionRow) => (
  <View>
    <Text type="S" color={themeColor.silver}>
      {label}
    </Text>
    {value.length === 0 ? (
      <Text type="BASE" color={themeColor.silver}>
        {emptyText}
      </Text>
    ) : (
      [value].flat().map((line) => (
        <Text key={line} type="BASE">
          {line}
        </Text>
      ))
    )}
  </View>
);

/** The answers of one section, which are changed in its editor. */
export const SectionCard = (props: Props) => {
  const { section, heading, rows, disabled, taxProfileFlow } = props;
  // A card's own logEdit replaces the default event and is not sent in addition to it.
  const edit = () => {
    if (props.logEdit) props.logEdit();
    else logSectionEdit(section);
    props.onPressEdit({ section, taxProfileFlow });
  };
  return (
    <View>
      <Divider size="M" style={cardStyles.acrossScreen} />
      <View style={cardStyles.header}>
        <View style={[cardStyles.bar, { backgroundColor: SECTION_COLOR[section] }]} />
        <Text
          type="L"
          fontWeight="SemiBold"
          accessibilityRole="header"
          level={2}
          style={cardStyles.heading}
        >
          {heading}
        </Text>
        <Touchable
          accessibilityLabel={`Edit ${heading.replace('\n', ' ')}`}
          disabled={disabled}
          hitSlop={EDIT_HIT_SLOP}
          onPress={edit}
        >
          <Text
            type="BASE"
            fontWeight="SemiBold"
            color={disabled ? themeColor.grey : themeColor.velmorGreen}
          >
            Edit
          </Text>
        </Touchable>
      </View>
      <View style={cardStyles.rows}>
        {rows
          .filter(({ isShown = true }) => isShown)
          .map((row) => (
            <Row key={row.label} {...row} />
          ))}
      </View>
    </View>
  );
};

/**
 * The touch area reaches right to the edge of the screen, across the side margin. Constants may
 * stand below the component because it reads them only when it renders.
 */
const EDIT_HIT_SLOP = { top: 12, bottom: 12, left: 16, right: MARGIN_SIDE };
const BAR_WIDTH = 6;
const BAR_GAP = 12;

/**
 * The negative margin cancels the screen's side margin, so the divider spans the full width. The
 * rows are indented by 6 + 12 = 18, which lines them up with the heading beside the bar.
 */
const cardStyles = StyleSheet.create({
  acrossScreen: { marginHorizontal: -MARGIN_SIDE },
  header: { flexDirection: 'row', alignItems: 'center', gap: BAR_GAP, marginTop: 24 },
  bar: { alignSelf: 'stretch', width: BAR_WIDTH, borderRadius: BAR_WIDTH / 2 },
  heading: { flex: 1 },
  rows: { gap: 16, marginTop: 16, marginBottom: 24, marginLeft: BAR_WIDTH + BAR_GAP },
});
