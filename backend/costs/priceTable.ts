/** What common foods cost in a supermarket in the United States, in dollars per kilo: price | names. */
export const PRICE_TABLE = `
# Produce
2.4 | onion, yellow onion, white onion
3 | red onion, carrot, cucumber, pumpkin, squash, butternut squash
8 | shallot, kale, chard, mangetout, strawberry, pomegranate, avocado, baby corn, mini pepper, mini sweet pepper, shishito pepper, padron pepper, banana pepper, cherry pepper, pepperoncini, pepperoncini pepper
7 | spring onion, green onion, scallion, fennel, pearl onion, cocktail onion
30 | chive, basil, mint, dill, tarragon, herb
20 | parsley, coriander, cilantro, galangal, lemongrass, rocket, arugula, watercress
60 | thyme, rosemary, sage, bay leaf, curry leaf, lime leaf
90 | porcini, porcini mushroom, dried mushroom
9 | garlic, clove garlic, clove of garlic, chilli, chili, chile, jalapeño, jalapeno, red chilli, green chilli, scotch bonnet chilli, scotch bonnet, scotch bonnet pepper, ginger, mushroom, asparagus, jalapeño pepper, jalapeno pepper, serrano, serrano pepper, habanero, habanero pepper, thai pepper, hot pepper, chilli pepper, chili pepper, chile pepper, chipotle pepper, portobello, portobello mushroom, cranberry
6 | mini cucumber, persian cucumber, leek, bell pepper, red pepper, green pepper, yellow pepper, orange pepper, sweet pepper, poblano, poblano pepper, capsicum, green bean, string bean, peach, apricot, plum, nectarine, grape
3.5 | celery, orange, pineapple
2 | potato, cabbage
2.9 | sweet potato
4.4 | baby carrot, carrot stick, baby potato, new potato, tomato, courgette, zucchini, yellow squash, summer squash, aubergine, eggplant, apple, pear, beetroot, beet, radish, parsnip, swede, rutabaga, turnip, celeriac
8.5 | cherry tomato
11 | spinach, cherry
4 | lettuce, pea, corn, sweetcorn, frozen berry
5 | romaine, pak choi, bok choy, baby pak choi, baby bok choy, bean sprout, cauliflower, broccoli, lemon, lime, mango, cauliflower rice
7.5 | lemon juice, lime juice
3.2 | orange juice, apple juice, grape juice, cranberry juice
1.4 | banana
14 | blueberry, blackberry, berry
18 | raspberry
8.2 | frozen blueberry, frozen raspberry

# Meat and fish
4.5 | chicken
5.2 | chicken drumstick, chicken wing, chicken leg
9.4 | chicken breast, chicken fillet, chicken cutlet, chicken tender, chicken tenderloin
6.6 | chicken thigh, chicken piece
10 | turkey, sausage, hot dog, frankfurter, fish finger, fish stick
15 | duck, duck breast, duck leg, bacon, brisket, squid
16.5 | beef, beef chuck, stewing beef, chuck roast, pot roast, stew meat, roast beef
12 | beef shin, lamb neck, ham, tuna
13 | minced beef, ground beef, beef mince, mince, minced meat
26 | steak, sirloin
8.5 | pork, pork loin, pork chop, pork steak, pork loin chop, pork loin steak, pork tenderloin
5.5 | pork shoulder
9 | minced pork, ground pork, pork mince, mussel, clam, ham hock
11 | pork belly, pollock, crab stick, imitation crab, imitation crab meat
18 | chorizo, lardon
31 | pancetta
38 | guanciale
42 | prosciutto, anchovy
20 | lamb, lamb shoulder, leg of lamb, prawn, shrimp, trout, haddock, salami, pepperoni
17 | minced lamb, ground lamb, lamb mince
24 | salmon, salmon steak, lamb chop, lamb cutlet, lamb steak
22 | cod
16 | white fish, fish, tilapia, catfish, mackerel, sardine
30 | sea bass, octopus, tuna steak
45 | halibut, scallop, crab, crab meat, crabmeat

# Dairy
6 | egg, sour cream, margarine
17.6 | egg yolk
9 | egg white, cream cheese
1.1 | milk
2 | almond milk, oat milk, soy milk
2.5 | buttermilk
8 | cream, double cream, heavy cream, whipping cream, ricotta, ricotta cheese, cottage cheese
14 | crème fraîche, creme fraiche
4.5 | yoghurt, yogurt, half-and-half, half and half, half & half
7 | greek yoghurt, greek yogurt
10 | butter
20 | ghee, emmental
12 | cheese, cheddar, cheddar cheese, mozzarella, mozzarella cheese, pepper jack, monterey jack, provolone, string cheese
34 | gruyère, gruyere
33 | parmesan, parmesan cheese, pecorino, pecorino cheese
22 | grana padano
16 | feta, feta cheese
10 | salad cheese
25 | goat cheese, halloumi
17 | paneer, mascarpone

# Bakery
5.5 | bread, toast, tortilla, wrap
7 | baguette, bun, hot dog bun, bread roll, dinner roll, potato roll
11 | sourdough, brioche
8 | pitta, pita, flatbread, naan, biscuit, digestive biscuit, graham cracker, vanilla wafer, cinnamon roll, pitta bread, pita bread, naan bread, cracker
10 | puff pastry, pastry, filo pastry, shortcrust pastry, gyoza wrapper, wonton wrapper, filo, phyllo, phyllo pastry, phyllo dough, pie crust, graham cracker crust
14 | ladyfinger, sponge finger

# Pasta, rice and grains
2.2 | rice, long-grain rice
3 | medium-grain rice, cornmeal, pasta, spaghetti, penne, linguine, macaroni, rigatoni, fusilli, oat, rolled oat, oatmeal, lasagne, lasagna
7.5 | arborio rice, risotto rice, paella rice
4.5 | basmati rice, jasmine rice, sushi rice, short-grain rice, orzo, lasagne sheet, lasagne noodle, lasagna noodle, polenta, semolina
1.2 | cooked rice, cooked white rice, cooked brown rice, cooked basmati rice, cooked jasmine rice, cooked pasta, cooked spaghetti, cooked macaroni, cooked noodle
7 | gnocchi, potato gnocchi, noodle, ramen noodle, egg noodle, rice noodle, vermicelli, instant noodle
9.5 | udon, udon noodle, soba, granola, cereal, cornflake, rice krispies, tortellini, ravioli, corn flake
12 | rice paper, quinoa
110 | nori, seaweed
6 | couscous, bulgur, bulgur wheat
5 | cooked quinoa

# Baking
1.3 | flour, plain flour
1.9 | self-raising flour
2.6 | wholemeal flour, whole wheat flour, rye flour
18 | ground almond, almond flour, cocoa, cocoa powder, cacao, cacao powder
5 | cornflour, cornstarch, potato starch, cake mix, frosting, pie filling, evaporated milk, corn flour, corn starch
2 | sugar, caster sugar
9 | palm sugar, golden syrup, vanilla syrup, molasses, treacle
3.4 | brown sugar, muscovado sugar, icing sugar, powdered sugar, baking soda, bicarbonate of soda, bicarb
7 | corn syrup, condensed milk
12 | honey, chocolate, chocolate chip, milk powder, powdered milk, pudding mix, vanilla pudding, jello, jell-o, strawberry gelatin, raspberry gelatin, lime gelatin, vanilla sugar, marshmallow
26 | maple syrup
35 | protein powder, cream of tartar
15 | dark chocolate
150 | vanilla, vanilla extract, vanilla bean paste, vanilla bean powder, almond extract, lemon extract, coconut extract
900 | vanilla bean, vanilla pod
40 | vanilla essence, soup mix, gravy mix, sauce mix, dressing mix
11 | baking powder
70 | yeast, gelatine, gelatin
7 | breadcrumb, bread crumb, panko, panko breadcrumb
1 | coffee, espresso
8 | raisin, sultana
12 | currant, date, dried fruit, dried cranberry
17 | dried apricot

# Canned goods
3.2 | chopped tomato, canned tomato, crushed tomato, plum tomato, passata, tomato sauce, pasta sauce, marinara sauce
7 | tomato paste, tomato purée, tomato puree
6 | coconut milk
8 | coconut cream, salsa, gherkin, pickle, sauerkraut
4.4 | dried chickpea, lentil, split pea, dried bean, dried black bean, dried kidney bean, dried white bean, bean soup mix
3 | chickpea, bean, kidney bean, black bean, white bean, cannellini bean, butter bean
2.2 | stock, broth, bouillon, cooked lentil
18 | stock cube, bouillon cube, stock powder, bouillon powder
4.4 | soup, gravy
6 | water chestnut
13 | olive, kimchi
25 | caper, sun-dried tomato

# Oils and condiments
4.4 | oil, vegetable oil, sunflower oil, shortening, lard
14 | olive oil
18 | virgin olive oil, balsamic vinegar, tahini
22 | sesame oil, chilli oil, curry paste
4 | vinegar, white vinegar
6 | wine vinegar, white wine vinegar, red wine vinegar, cider vinegar, apple cider vinegar
12 | coconut oil, sherry vinegar
7 | rice vinegar, mustard, stone ground mustard, peanut butter
8 | soy sauce, jam, marmalade, grape jelly
14 | tamari, bean paste, hot sauce, pepper sauce, sriracha, chilli sauce, tamarind paste, tamarind
10 | fish sauce, oyster sauce, hoisin sauce, teriyaki sauce, worcestershire sauce, dijon mustard
25 | harissa, pesto, almond butter
5 | ketchup, cranberry sauce, applesauce, apple sauce, barbecue sauce, bbq sauce
9 | mayonnaise, mayo
16 | miso, miso paste, gochujang, doenjang

# Spices
1.5 | salt
8 | sea salt
40 | pepper, black pepper, white pepper, peppercorn, pepper corn
20 | dried chilli, dried chili, dried chile, dried red chilli, dried red chili, guajillo chile, ancho chile, chile de arbol
45 | chilli flake, chili flake, red pepper flake, pepper flake, chilli powder, chili powder, cayenne, cayenne pepper, gochugaru, paprika, cumin, turmeric, cinnamon, oregano, curry powder, ground coriander, coriander seed, garlic powder, onion powder, ginger powder, ground ginger, mustard powder, ground mustard, dry mustard, lemon pepper, celery seed, seasoning, italian seasoning, cumin seed
60 | spice, garam masala, allspice, fennel seed, mustard seed, mixed spice, za'atar, sumac, five-spice powder, cinnamon stick, fenugreek, fenugreek leaf
110 | cardamom, nutmeg, star anise, whole clove, ground clove
6000 | saffron

# Nuts and seeds
17 | almond, nut
21 | flaked almond
19 | walnut
28 | pecan, pistachio
24 | hazelnut
7 | peanut
20 | cashew, poppy seed
65 | pine nut
14 | sesame seed, pumpkin seed, seed, chia seed
8 | sunflower seed
10 | coconut, desiccated coconut

# Chilled
6 | tofu
14 | tempeh
9 | edamame, hummus

# Snacks and frozen
8 | tortilla chip
13 | potato chip
5.5 | ice cream

# Drinks
0 | water, ice
1 | sparkling water
1.6 | cola, coke, lemonade, ginger ale, ginger beer, root beer, orange soda
12 | wine, white wine, red wine
18 | sake, sherry, marsala
14 | mirin
4.5 | beer, cider
30 | rum, brandy, vodka, tequila
`;
