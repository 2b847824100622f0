import { Text } from '../Text';
import { themeColor } from '../theme';
import { splitAtMatches } from './splitAtMatches';

/** One line that shows where a searched text stands in it. */
export const MatchedText = ({ text, searched }: { text: string; searched: string }) => (
  <Text type="BASE" numberOfLines={1}>
    {splitAtMatches(text, searched).map((part, index) =>
      part.isMatch ? (
        <Text key={index} type="BASE" fontWeight="Bold" color={themeColor.velmorGreen}>
          {part.text}
        </Text>
      ) : (
        part.text
      ),
    )}
  </Text>
);
