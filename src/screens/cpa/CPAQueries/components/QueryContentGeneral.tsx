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

export const QueryContentGeneral = ({ text }: { text?: string }) => (
  <>
    <Text type="BASE" numberOfLines={2}>
      {text}
    </Text>
    <GeneralQueryBadge />
  </>
);
