/**
 * What a level cup weighs, in grams, by the words with which the name of a food ends. "…" stands for
 * any words; apostrophes are left out. A dash is for
 * foods that are called like another one but weigh otherwise, or whose weight differs from maker to
 * maker: they keep their volume.
 */

/** The household measures in the food tables of the US Department of Agriculture. */
export const NUTRITION_TABLES = `
sugar 200, brown sugar 220, powdered sugar 120, confectioners sugar 120, icing sugar 120
coconut sugar -, palm sugar -, pearl sugar -
salt 292, kosher salt -, sea salt -, flaky salt -, rock salt -, coarse salt -
butter 227, peanut butter 258, almond butter 250, apple butter -, pumpkin butter -, cookie butter -, nut butter -, seed butter -, cocoa butter -, cashew butter -, body butter -
cornstarch 128, cornflour 128, cocoa 86, cocoa powder 86, baking powder 221, baking soda 221
honey 339, molasses 337, jam 320
rice 185, cooked … rice 158, cooked rice 158, cooked brown rice 195, instant rice 95, minute rice -, wild rice 160, puffed rice 14, cauliflower rice -, fried rice -, steamed rice -, leftover rice -, day-old rice -, sushi rice 200
oats 81, steel-cut oats -, steel cut oats -, cooked oats -
quinoa 170, cooked quinoa 185, couscous 173, cooked couscous 157, bulgur 140, cooked bulgur 182, pearl barley 200, cooked pearl barley 157, lentils 192, split peas 197, semolina 167
cream cheese 232, ricotta 246, ricotta cheese 246, cottage cheese 225, sour cream 230, yogurt 245, yoghurt 245, mayonnaise 220
shredded … cheese 113, grated … cheese 113, cheddar cheese 113, cheddar 113, mozzarella 113, mozzarella cheese 113, parmesan 100, parmesan cheese 100, grated parmesan cheese 100, shredded parmesan 80, shredded parmesan cheese 80, feta 150, feta cheese 150
black pepper 110, ground pepper 110, white pepper 114, paprika 109, cinnamon 125, cumin 96, oregano 48, fresh oregano -
garlic powder 155, onion powder 110, chili powder 128, turmeric 150, ground ginger 83, nutmeg 112
breadcrumbs 108, bread crumbs 108, fresh breadcrumbs -, fresh bread crumbs -, soft breadcrumbs -, soft bread crumbs -
onion 160, sliced onion 115, dried … onion -, caramelized onion -, green onion 100, spring onion 100, scallion 100, pickled onion -, fried onion -, crispy onion -, pearl onion -
potato 150, sweet potato 133, mashed potato 210, instant mashed potato -, mashed sweet potato -, bell pepper 149, cherry tomato 149, chopped tomato 180
carrot 128, grated carrot 110, shredded carrot 110, celery 101, zucchini 124, grated zucchini -, shredded zucchini -, broccoli 91, peas 145, frozen peas 134, black-eyed peas -, snap peas -, snow peas -, pigeon peas -
blueberries 148, raspberries 123, blackberries 144, strawberries 152, cranberries 100, dried …berries -, freeze-dried …berries -, freeze dried …berries -
raisins 145, almonds 143, sliced almonds 92, flaked almonds 92, slivered almonds 108, ground almonds 95
peanuts 146, cashews 137, hazelnuts 135, chopped hazelnuts 115, ground hazelnuts 75, chocolate chips 168
`;

/** The weight charts that flour makers publish for bakers. */
export const BAKERS_CHARTS = `
flour 120, almond flour 96, coconut flour 128, rye flour 106, rice flour 142, brown rice flour 128, sweet rice flour -, glutinous rice flour -, semolina flour 163, buckwheat flour 120, whole wheat flour 113, oat flour 92
corn flour -, chickpea flour -, gram flour -, tapioca flour -, potato flour -, spelt flour -, cassava flour -, soy flour -, teff flour -
sorghum flour -, quinoa flour -, millet flour -, barley flour -, amaranth flour -, arrowroot flour -, hazelnut flour -, peanut flour -
panko 50, panko breadcrumbs 50, panko bread crumbs 50
rice cereal 28, puffed rice cereal 28
`;
