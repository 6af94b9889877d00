import type { SourceReference } from '@/components';

/** What the meal plan is based on. */
export const NutritionSourceData: readonly SourceReference[] = [
  {
    title: 'Healthy diet',
    author: 'World Health Organization',
    link: 'https://www.who.int/news-room/fact-sheets/detail/healthy-diet',
  },
  {
    title:
      'Position of the Academy of Nutrition and Dietetics, Dietitians of Canada, and the American College of Sports Medicine: Nutrition and Athletic Performance',
    author: 'Thomas DT, Erdman KA, Burke LM',
    publication: 'Journal of the Academy of Nutrition and Dietetics, 2016, 116(3), 501–528',
    link: 'https://doi.org/10.1016/j.jand.2015.12.006',
  },
  {
    title: 'International Society of Sports Nutrition Position Stand: protein and exercise',
    author: 'Jäger R, Kerksick CM, Campbell BI, Cribb PJ, Wells SD, Skwiat TM, et al.',
    publication: 'Journal of the International Society of Sports Nutrition, 2017, 14, 20',
    link: 'https://doi.org/10.1186/s12970-017-0177-8',
  },
  {
    title:
      'Primary Prevention of Cardiovascular Disease with a Mediterranean Diet Supplemented with Extra-Virgin Olive Oil or Nuts',
    author: 'Estruch R, Ros E, Salas-Salvadó J, Covas MI, Corella D, Arós F, et al.',
    publication: 'The New England Journal of Medicine, 2018, 378(25), e34',
    link: 'https://doi.org/10.1056/NEJMoa1800389',
  },
  {
    title: 'Dietary Guidelines for Americans, 2020–2025',
    author: 'U.S. Department of Agriculture and U.S. Department of Health and Human Services',
    link: 'https://www.dietaryguidelines.gov/',
  },
  {
    title: 'A new predictive equation for resting energy expenditure in healthy individuals',
    author: 'Mifflin MD, St Jeor ST, Hill LA, Scott BJ, Daugherty SA, Koh YO',
    publication: 'The American Journal of Clinical Nutrition, 1990, 51(2), 241–247',
    link: 'https://doi.org/10.1093/ajcn/51.2.241',
  },
  {
    title: 'Guideline: sugars intake for adults and children',
    author: 'World Health Organization',
    link: 'https://www.who.int/publications/i/item/9789241549028',
  },
  {
    title: 'Dietary reference values for the EU',
    author: 'European Food Safety Authority',
    link: 'https://multimedia.efsa.europa.eu/drvs/index.htm',
  },
  {
    title: 'Food Allergies',
    author: 'U.S. Food and Drug Administration',
    link: 'https://www.fda.gov/food/nutrition-food-labeling-and-critical-foods/food-allergies',
  },
  {
    title: 'Celiac Disease',
    author: 'National Institute of Diabetes and Digestive and Kidney Diseases',
    link: 'https://www.niddk.nih.gov/health-information/digestive-diseases/celiac-disease',
  },
  {
    title: 'Steps for Losing Weight',
    author: 'Centers for Disease Control and Prevention',
    link: 'https://www.cdc.gov/healthy-weight-growth/losing-weight/index.html',
  },
];
