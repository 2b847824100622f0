import { ScrollView, StyleSheet } from 'react-native';
import { SelectButton } from './SelectButton';

type Props = {
  /** The details that the IRS category knows. */
  details: readonly string[];
  chosen: string;
  onChoose: (detail: string) => void;
  disabled?: boolean;
  /** Those that can be chosen; without it all. */
  available?: ReadonlySet<string>;
};

/** Asks what an expense was for, where its IRS category leaves that open. */
export const DetailChips = ({ details, chosen, onChoose, disabled, available }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={chipStyles.strip}
    contentContainerStyle={chipStyles.chips}
    role="radiogroup"
    aria-label="Additional details"
  >
    {details.map((detail) => (
      <SelectButton
        key={detail}
        text={detail}
        isSelected={detail === chosen}
        disabled={disabled || available?.has(detail) === false}
        onPress={() => onChoose(detail)}
      />
    ))}
  </ScrollView>
);

const chipStyles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16 },
});
