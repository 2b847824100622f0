/*
 * Shows the text of a question, cut off after two lines, with a yellow badge below it where the
 * caller asks for one.
 */
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { Badge } from './Badge';

const GeneralQueryBadge = () => (
  <Badge
    text="GENERAL QUERY"
    color={themeColor.velmorYellow}
    background={themeColor.velmorYellow15}
  />
);

type Props = { text?: string; isBadged: boolean };

export const QueryContentGeneral = ({ text, isBadged }: Props) => (
  <>
    <Text type="BASE" numberOfLines={2}>
      {text}
    </Text>
    {isBadged ? <GeneralQueryBadge /> : null}
  </>
);
