import type { RouteProp } from '@react-navigation/native';
import type { CPAQuestionType } from '@/constants/cpa';
import type { AppNavigation } from '@/kit/navigation/types';

export type CpaCenterScreens = {
  CpaMessageCenter: undefined;
  /** The questions of one type that wait for the user; from a link any text. */
  CpaCenterQueries: { type: string };
  CpaCenterResponse: {
    id?: number;
    /** The same as `id`, from a link. */
    question_id?: number;
    /** The question's sub-type. */
    status?: string;
    queryStatus?: string;
    queryType?: string;
  };
  CpaCenterCallStatus: {
    /** A `CALL_ACTION`; from a link any text. */
    callStatusType: string;
    /** Whether the call's question can be opened from there. */
    showQuery?: boolean;
    cpaMessageId?: number;
  };
  CpaCenterAskCpa: { userQueryType?: CPAQuestionType; isScheduleCallFlow?: boolean } | undefined;
  CpaCenterAskCpaFeedback: undefined;
  CpaCenterCalendly: {
    /** What the call is to be about. */
    queryText?: string;
    isReschedule?: boolean;
    questionType?: string;
    question_id?: number;
    message_id?: number;
    /** The call is about a question that was just written. */
    isQueryCall?: boolean;
  };
};

export type CenterNavigation = AppNavigation<CpaCenterScreens>;

export type CenterProps<Name extends keyof CpaCenterScreens> = {
  navigation: CenterNavigation;
  route: RouteProp<CpaCenterScreens, Name>;
};
