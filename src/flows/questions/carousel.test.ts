/*
 * Checks that the cards agree with the total count and that an unsaved answer takes part without
 * changing the saved ones.
 */
import { TAX_PROFILE_QUESTIONS as Q } from '@/constants/taxProfileVocabulary';
import { CATEGORY_DETAILS_MAP, getCarouselDataFromHelper } from './carouselItems';
import { calculateDeductionCategoryCountExperimentP } from './deductionCategories';

/**
 * WFH is answered with No, which has an empty list, and the intent question has no list, so
 * neither gets a card.
 */
const answers = {
  [Q.PROFESSION]: { answer: ['Designer'] },
  [Q.MEALS]: { answer: 'Rarely (Once in a month)' },
  [Q.TRAVEL]: { answer: ['Public Transport', 'Flights'] },
  [Q.WFH]: { answer: 'No' },
  [Q.INTENT]: { answer: ['Finding every deduction'] },
};

test('the cards come in their order and add up to the count', () => {
  const items = getCarouselDataFromHelper(answers);
  expect(items.map(({ questionID }) => questionID)).toEqual([Q.TRAVEL, Q.MEALS, Q.PROFESSION]);
  const [travel] = items;
  // Public transport gives 12 names and flights the same 12 plus one; shared names count once,
  // hence 13.
  expect(travel.categories).toHaveLength(13);
  // Flight comes last, at index 12, because the answer before it has already brought in the other
  // names.
  expect([travel.categories[4], travel.categories[12]]).toEqual(['Rent a car', 'Flight']);
  const sum = items.reduce((total, { categories }) => total + categories.length, 0);
  expect(sum).toBe(calculateDeductionCategoryCountExperimentP(answers));
  for (const { questionID } of items) expect(CATEGORY_DETAILS_MAP[questionID].heading).toBeTruthy();
});

test('an answer that is not saved yet counts, and the saved one stays', () => {
  // Never unlocks nothing, so the meals card disappears.
  const items = getCarouselDataFromHelper(answers, Q.MEALS, 'Never');
  expect(items.map(({ questionID }) => questionID)).toEqual([Q.TRAVEL, Q.PROFESSION]);
  expect(answers[Q.MEALS].answer).toBe('Rarely (Once in a month)');
  expect(getCarouselDataFromHelper({})).toEqual([]);
});
