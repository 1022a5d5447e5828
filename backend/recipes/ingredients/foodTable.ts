/**
 * Rounded values of common foods as they are bought. Columns: names | calories, protein, fat,
 * saturated fat, carbohydrates, fibre, sugar, sodium, cholesterol | grams per cup | per piece | in the packet, can or
 * bunch that it is sold in.
 */
export const FOOD_TABLE = `
# Produce
onion, red onion, white onion, yellow onion | 40 1.1 .1 0 9.3 1.7 4.2 4 0 | 160 | 110
pearl onion, cocktail onion | 40 1.1 .1 0 9.3 1.7 4.2 4 0 | 160 | 10 | 285
shallot | 72 2.5 .1 0 17 3.2 7.9 12 0 | 150 | 30
spring onion, green onion, scallion | 32 1.8 .2 0 7.3 2.6 2.3 16 0 | 100 | 15 | 100
garlic, clove garlic, clove of garlic | 149 6.4 .5 .1 33 2.1 1 17 0 | 136 | 4
leek | 61 1.5 .3 0 14 1.8 3.9 20 0 | 89 | 150
carrot | 41 .9 .2 0 9.6 2.8 4.7 69 0 | 128 | 61 | 450
baby carrot, carrot stick | 41 .9 .2 0 9.6 2.8 4.7 69 0 | 128 | 10 | 450
celery | 16 .7 .2 0 3 1.6 1.3 80 0 | 101 | 40 | 450
potato | 77 2 .1 0 17 2.2 .8 6 0 | 150 | 180
baby potato, new potato | 77 2 .1 0 17 2.2 .8 6 0 | 150 | 40
sweet potato | 86 1.6 .1 0 20 3 4.2 55 0 | 133 | 200
tomato | 18 .9 .2 0 3.9 1.2 2.6 5 0 | 180 | 120
cherry tomato | 18 .9 .2 0 3.9 1.2 2.6 5 0 | 149 | 17 | 280
bell pepper, red pepper, green pepper, yellow pepper, orange pepper, sweet pepper, poblano, poblano pepper, capsicum | 31 1 .3 0 6 2.1 4.2 4 0 | 149 | 160
mini pepper, mini sweet pepper, shishito pepper, padron pepper, banana pepper, cherry pepper, pepperoncini, pepperoncini pepper | 31 1 .3 0 6 2.1 4.2 4 0 | 149 | 25 | 300
chilli, chili, chile, jalapeño, jalapeno, red chilli, green chilli, scotch bonnet chilli, scotch bonnet, scotch bonnet pepper, jalapeño pepper, jalapeno pepper, serrano, serrano pepper, habanero, habanero pepper, thai pepper, hot pepper, chilli pepper, chili pepper, chile pepper, chipotle pepper | 40 1.9 .4 0 8.8 1.5 5.3 9 0 | 90 | 15 | 115
cucumber | 15 .7 .1 0 3.6 .5 1.7 2 0 | 104 | 300
mini cucumber, persian cucumber | 15 .7 .1 0 3.6 .5 1.7 2 0 | 104 | 90
courgette, zucchini, yellow squash, summer squash | 17 1.2 .3 .1 3.1 1 2.5 8 0 | 124 | 200
aubergine, eggplant | 25 1 .2 0 5.9 3 3.5 2 0 | 82 | 400
mushroom | 22 3.1 .3 0 3.3 1 2 5 0 | 70 | 18 | 225
porcini, porcini mushroom, dried mushroom | 300 10 1 .2 70 11 5 10 0 | 25 | 3 | 28
portobello, portobello mushroom | 22 3.1 .3 0 3.3 1 2 5 0 | 86 | 85 | 225
spinach | 23 2.9 .4 .1 3.6 2.2 .4 79 0 | 30 | | 200
kale, chard | 35 2.9 1.5 .2 4.4 4.1 1 53 0 | 67 | | 200
lettuce, romaine | 15 1.4 .2 0 2.9 1.3 .8 28 0 | 47 | 300 | 250
rocket, arugula, watercress | 25 2.6 .7 .1 3.7 1.6 2 27 0 | 20 | | 100
cabbage, bok choy | 25 1.3 .1 0 5.8 2.5 3.2 18 0 | 89 | 800
pak choi, baby pak choi, baby bok choy | 13 1.5 .2 .1 2.2 1 1.2 65 0 | 70 | 130
bean sprout | 30 3 .2 0 5.9 1.8 4.1 6 0 | 104 |
cauliflower | 25 1.9 .3 .1 5 2 1.9 30 0 | 107 | 575
cauliflower rice | 25 1.9 .3 .1 5 2 1.9 30 0 | 107 | | 340
broccoli | 34 2.8 .4 0 6.6 2.6 1.7 33 0 | 91 | 300 | 340
green bean, string bean | 31 1.8 .2 0 7 2.7 3.3 6 0 | 110 | | 340
pea, mangetout | 81 5.4 .4 .1 14 5.7 5.7 5 0 | 145 | | 400
corn, sweetcorn | 86 3.3 1.4 .3 19 2 6.3 15 0 | 165 | 100 | 400
baby corn | 26 2 .2 0 4.6 2.3 2 5 0 | 140 | 12 | 200
asparagus | 20 2.2 .1 0 3.9 2.1 1.9 2 0 | 134 | 16 | 350
pumpkin, squash, butternut squash | 45 1 .1 0 12 2 2.2 4 0 | 140 | 1000
beetroot, beet | 43 1.6 .2 0 9.6 2.8 6.8 78 0 | 136 | 82 | 400
parsnip | 75 1.2 .3 .1 18 4.9 4.8 10 0 | 133 | 130
turnip | 28 .9 .1 0 6.4 1.8 3.8 67 0 | 130 | 120
swede, rutabaga, celeriac | 40 1.3 .2 0 9 2 4 55 0 | 145 | 500
radish | 16 .7 .1 0 3.4 1.6 1.9 39 0 | 116 | 10 | 200
fennel | 31 1.2 .2 0 7.3 3.1 3.9 52 0 | 87 | 230
avocado | 160 2 15 2.1 8.5 6.7 .7 7 0 | 150 | 150
ginger, galangal | 80 1.8 .8 .2 18 2 1.7 13 0 | 96 | 30
lemongrass | 99 1.8 .5 .1 25 0 0 6 0 | 67 | 15
lemon | 29 1.1 .3 0 9.3 2.8 2.5 2 0 | 212 | 60
lemon juice | 22 .4 .2 0 6.9 .3 2.5 1 0 | 244 |
lime | 30 .7 .2 0 11 2.8 1.7 2 0 | 200 | 60
lime juice | 25 .4 .1 0 8.4 .4 1.7 2 0 | 246 |
orange | 47 .9 .1 0 12 2.4 9.4 0 0 | 180 | 130
orange juice | 45 .7 .2 0 10 .2 8.4 1 0 | 248 |
apple | 52 .3 .2 0 14 2.4 10 1 0 | 125 | 180
pear | 57 .4 .1 0 15 3.1 9.8 1 0 | 140 | 178
banana | 89 1.1 .3 .1 23 2.6 12 1 0 | 150 | 118 | 650
strawberry | 32 .7 .3 0 7.7 2 4.9 1 0 | 152 | 12 | 300
blueberry, berry, blackberry | 57 .7 .3 0 14 2.4 10 1 0 | 148 | | 170
raspberry | 52 1.2 .7 0 12 6.5 4.4 1 0 | 123 | | 150
cranberry | 46 .5 .1 0 12 3.6 4.3 2 0 | 100 | | 340
grape | 69 .7 .2 0 18 .9 16 2 0 | 151 | 5 | 500
cherry | 63 1.1 .2 0 16 2.1 13 0 0 | 154 | 8
mango | 60 .8 .4 .1 15 1.6 14 1 0 | 165 | 336
pineapple | 50 .5 .1 0 13 1.4 9.9 1 0 | 165 | 900
peach, apricot, plum, nectarine | 42 .9 .3 0 10 1.6 9 0 0 | 154 | 100
pomegranate | 83 1.7 1.2 .1 19 4 14 3 0 | 174 | 280
basil, mint, parsley, coriander, cilantro, dill, herb, tarragon, chive | 35 3 .7 .1 6 3.3 .9 50 0 | 30 |
thyme, rosemary, sage, bay leaf, curry leaf, lime leaf | 100 4 3 1 20 12 1 15 0 | 40 | 1

# Meat
chicken | 190 19 12 3.4 0 0 0 70 75 | 140 | 1000
chicken drumstick, chicken wing, chicken leg | 190 19 12 3.4 0 0 0 70 75 | 140 | 75
chicken breast, chicken fillet, chicken cutlet | 120 22.5 2.6 .6 0 0 0 45 73 | 140 | 175
chicken tender, chicken tenderloin | 120 22.5 2.6 .6 0 0 0 45 73 | 140 | 50
chicken thigh, chicken piece | 140 19 7 1.9 0 0 0 90 94 | 140 | 110
turkey | 115 24 1 .3 0 0 0 60 60 | 140 |
duck | 200 18 14 4.6 0 0 0 70 80 | 140 | 2000
duck breast, duck leg | 200 18 14 4.6 0 0 0 70 80 | 140 | 200
beef, beef chuck, stewing beef, brisket, chuck roast, pot roast, stew meat, roast beef | 220 19 16 6.2 0 0 0 70 68 | 135 |
minced beef, ground beef, beef mince, mince, minced meat | 220 18 16 6.3 0 0 0 68 70 | 225 |
steak, sirloin | 200 21 12 5 0 0 0 55 70 | 135 | 225
pork, pork chop, pork steak, pork loin chop, pork loin steak | 190 20 12 4.2 0 0 0 57 67 | 135 | 160
pork loin, pork shoulder | 190 20 12 4.2 0 0 0 57 67 | 135 |
pork tenderloin | 120 21 3.5 1.2 0 0 0 50 65 | 135 | 450
minced pork, ground pork, pork mince | 260 17 21 7.9 0 0 0 56 72 | 225 |
pork belly | 518 9.3 53 19 0 0 0 32 72 | 135 |
bacon | 400 13 38 13 1.3 0 1 700 66 | 150 | 25 | 340
pancetta, guanciale, lardon | 400 13 38 13 1.3 0 1 700 66 | 150 | 25 | 150
ham, prosciutto | 145 21 6 2 1.5 0 0 1200 53 | 135 | 20
ham hock | 190 18 13 4.5 0 0 0 900 65 | 135 | 700
sausage | 300 14 26 9 2 0 1 750 70 | 135 | 75 | 400
hot dog, frankfurter | 290 11 26 10 3 0 2 900 55 | 135 | 50 | 400
salami | 420 22 37 13 1.5 0 1 1900 90 | 135 | 9 | 150
pepperoni | 500 19 46 17 1.2 0 0 1600 95 | 135 | 2 | 170
chorizo | 455 24 38 14 2 0 0 1235 88 | 135 | 60 | 225
lamb | 260 17 21 9 0 0 0 59 73 | 135 |
lamb chop, lamb cutlet, lamb steak | 260 17 21 9 0 0 0 59 73 | 135 | 120

# Seafood
salmon, trout, salmon steak | 208 20 13 3.1 0 0 0 59 55 | 136 | 170
tuna | 116 26 .8 .2 0 0 0 250 42 | 154 | | 140
tuna steak | 130 29 .6 .2 0 0 0 45 45 | 154 | 170
crab, crab meat, crabmeat | 87 18 1 .2 0 0 0 350 80 | 135 |
mackerel | 230 19 17 4 0 0 0 90 70 | 136 | 110
sardine | 208 25 11 1.5 0 0 0 300 142 | 149 | 25 | 110
cod, haddock, white fish, fish, sea bass, halibut, tilapia, catfish | 85 18 1 .2 0 0 0 60 43 | 136 | 170
fish finger, fish stick | 230 11 11 1.5 22 1.5 1.5 400 30 | 130 | 28 | 300
scallop | 88 17 .8 .2 3.2 0 0 390 30 | 150 | 25
prawn, shrimp | 85 20 .5 .1 0 0 0 119 161 | 145 | 12
mussel, clam | 86 12 2.2 .4 3.7 0 0 286 28 | 150 | 4
squid, octopus | 92 16 1.4 .4 3.1 0 0 44 233 | 150 | 150
anchovy | 210 29 10 2.2 0 0 0 3668 85 | 150 | 4 | 50

# Dairy
egg | 143 12.6 9.5 3.1 .7 0 .4 142 372 | 243 | 50 | 600
egg yolk | 322 16 27 9.6 3.6 0 .6 48 1085 | 243 | 17
egg white | 52 11 .2 0 .7 0 .7 166 0 | 243 | 33 | 500
milk | 61 3.2 3.3 1.9 4.8 0 5 43 10 | 244 |
almond milk, oat milk, soy milk | 40 1.5 1.6 .2 4.6 .6 2.6 45 0 | 244 |
buttermilk | 40 3.3 .9 .5 4.8 0 4.8 105 4 | 245 |
cream, double cream, heavy cream, whipping cream | 340 2.8 36 23 2.7 0 2.9 27 113 | 238 |
half-and-half, half and half, half & half | 130 3.1 11.5 7 4.3 0 4.1 61 35 | 242 |
sour cream, crème fraîche, creme fraiche | 198 2.4 19 10 4.6 0 3.4 31 59 | 230 |
yoghurt, yogurt | 61 3.5 3.3 2.1 4.7 0 4.7 46 13 | 245 |
greek yoghurt, greek yogurt | 97 9 5 2.4 4 0 4 35 13 | 245 |
butter, ghee | 717 .9 81 51 .1 0 .1 11 215 | 227 | | 250
margarine | 717 .2 81 15 .7 0 0 700 0 | 227 | | 250
cheese, cheddar, cheddar cheese, gruyère, gruyere, emmental, pepper jack, monterey jack, provolone | 400 24 33 19 2 0 .5 620 99 | 113 | | 227
string cheese | 290 24 20 12 3 0 1 700 60 | 113 | 28
parmesan, parmesan cheese, pecorino, pecorino cheese, grana padano | 431 38 29 17 4.1 0 .9 1529 88 | 100 |
mozzarella, mozzarella cheese | 280 22 20 12 3.1 0 1 500 60 | 112 | 125 | 225
feta, feta cheese, goat cheese | 264 14 21 13 4.1 0 4.1 917 89 | 150 | | 200
halloumi, paneer | 320 22 25 16 2.5 0 2 900 80 | 150 | 225 | 225
cream cheese, mascarpone | 350 6 34 19 4 0 3 300 105 | 232 | | 227
ricotta, ricotta cheese, cottage cheese | 174 11 13 8 3 0 .3 84 51 | 246 |

# Bakery
bread, sourdough, toast | 265 9 3.2 .7 49 2.7 5 491 0 | 35 | 35
baguette | 265 9 3.2 .7 49 2.7 5 491 0 | 35 | 250
bun, hot dog bun, bread roll, dinner roll, potato roll, brioche | 290 9 6 2 49 2.2 7 460 10 | 40 | 60 | 480
cinnamon roll | 330 5 12 3 50 2 22 700 0 | 140 | 45
tortilla, wrap | 297 8 7.4 2.6 49 3.5 3 730 0 | 50 | 45 | 360
pitta, pita, flatbread, naan, pitta bread, pita bread, naan bread | 275 9 1.2 .2 56 2.2 1.3 536 0 | 50 | 70 | 400
puff pastry, pastry, shortcrust pastry | 450 6.5 28 12 43 1.5 1 300 0 | 150 | 300 | 300
filo, phyllo, filo pastry, phyllo pastry, phyllo dough | 300 7 6 1.5 53 1.9 .2 480 0 | 150 | 20 | 270
pie crust, graham cracker crust | 470 5 27 9 52 2 8 430 0 | 150 | 220 | 440
gyoza wrapper, wonton wrapper | 290 9 1.5 .3 58 1.8 0 570 5 | 100 | 7 | 280
ladyfinger, sponge finger, biscuit, digestive biscuit, graham cracker, vanilla wafer | 440 7 17 8 66 2.5 25 400 20 | 110 | 10
cracker | 490 8 22 5 64 2.5 7 850 0 | 60 | 3

# Pasta, rice and grains
rice, arborio rice, basmati rice, jasmine rice | 365 7.1 .7 .2 80 1.3 .1 5 0 | 185 |
cooked rice, cooked white rice, cooked brown rice, cooked basmati rice, cooked jasmine rice | 130 2.7 .3 .1 28 .4 .1 1 0 | 158 |
cooked pasta, cooked spaghetti, cooked macaroni, cooked noodle | 158 5.8 .9 .2 31 1.8 .6 1 0 | 140 |
gnocchi, potato gnocchi | 170 4 .8 .2 36 2 .8 400 0 | 150 | | 500
pasta, spaghetti, penne, linguine, macaroni, rigatoni, fusilli, lasagne sheet, orzo, lasagne noodle, lasagna noodle, lasagne, lasagna | 371 13 1.5 .3 75 3.2 2.7 6 0 | 100 | 18 | 454
noodle, egg noodle, udon, udon noodle, soba | 350 12 2 .4 71 3 1 300 0 | 100 | 85 | 250
ramen noodle, instant noodle | 350 12 2 .4 71 3 1 300 0 | 100 | 85 | 85
tortellini, ravioli | 300 12 7 3 47 2 1.5 450 40 | 110 | 4 | 255
rice noodle, rice paper, vermicelli | 364 6 .6 .2 80 1.6 .1 182 0 | 100 | 8 | 225
nori, seaweed | 200 40 2 .5 40 30 1 500 0 | 20 | 3
couscous, bulgur, bulgur wheat, semolina, polenta, cornmeal | 360 12 1.1 .2 76 6 .5 10 0 | 165 |
quinoa | 368 14 6 .7 64 7 0 5 0 | 170 |
cooked quinoa | 120 4.4 1.9 .2 21 2.8 .9 7 0 | 185 |
oat, rolled oat, oatmeal, granola | 379 13 6.5 1.1 68 10 1 6 0 | 85 |
cereal, cornflake, rice krispies, corn flake | 380 7 1 .2 84 3 9 600 0 | 30 |

# Baking
flour, plain flour, self-raising flour | 364 10 1 .2 76 2.7 .3 2 0 | 120 |
wholemeal flour, whole wheat flour, rye flour | 340 13 2.5 .4 72 10.7 .4 2 0 | 115 |
ground almond, almond flour | 600 21 53 4 20 11 5 1 0 | 96 |
cornflour, cornstarch, potato starch, corn flour, corn starch | 381 .3 .1 0 91 .9 0 9 0 | 128 |
sugar, caster sugar, palm sugar | 387 0 0 0 100 0 100 1 0 | 200 |
vanilla sugar | 390 0 0 0 99 0 99 1 0 | 200 | | 8
brown sugar, muscovado sugar | 380 .1 0 0 98 0 97 28 0 | 220 |
icing sugar, powdered sugar | 389 0 0 0 100 0 98 2 0 | 120 |
honey, golden syrup, corn syrup, vanilla syrup, molasses, treacle | 304 .3 0 0 82 .2 82 4 0 | 340 |
maple syrup | 260 0 .1 0 67 0 60 12 0 | 322 |
cocoa, cocoa powder, cacao, cacao powder | 228 20 14 8 58 37 1.8 21 0 | 85 |
chocolate, dark chocolate | 546 4.9 31 19 61 7 48 24 0 | 170 |
chocolate chip | 546 4.9 31 19 61 7 48 24 0 | 170 | | 340
cake mix | 400 4 5 2 84 1 45 750 0 | 130 | 430 | 430
pudding mix, vanilla pudding, jello, jell-o, strawberry gelatin, raspberry gelatin, lime gelatin | 380 2 .4 .1 92 .3 80 1300 0 | 170 | 90 | 90
frosting | 400 0 15 4 65 0 60 180 0 | 270 | | 450
pie filling | 115 .4 .1 0 33 .8 26 20 0 | 265 | | 595
condensed milk | 321 7.9 8.7 5.5 54 0 54 127 34 | 306 |
evaporated milk | 134 6.8 7.6 4.6 10 0 10 106 29 | 252 |
milk powder, powdered milk | 496 26 27 17 38 0 38 371 97 | 128 |
vanilla, vanilla extract, vanilla bean, vanilla pod, vanilla bean paste, vanilla bean powder, almond extract, lemon extract, coconut extract | 288 0 0 0 13 0 13 9 0 | 208 | 4
baking powder | 53 0 0 0 28 0 0 10600 0 | 230 | | 15
cream of tartar | 258 0 0 0 62 .2 0 52 0 | 150 |
baking soda, bicarbonate of soda, bicarb | 0 0 0 0 0 0 0 27360 0 | 220 |
yeast | 325 40 8 1 41 27 0 51 0 | 150 | 7 | 7
gelatine, gelatin | 335 86 .1 0 0 0 0 196 0 | 150 | 2 | 7
marshmallow | 318 1.8 .2 .1 81 .1 58 80 0 | 50 | 7 | 283
protein powder | 380 78 5 2 8 2 3 300 20 | 100 | 30
breadcrumb, bread crumb, panko, panko breadcrumb | 395 13 5.3 1.2 72 4.5 6.2 732 0 | 110 |
coffee, espresso | 2 .1 0 0 0 0 0 2 0 | 237 | 30
raisin, sultana, currant, date, dried fruit, dried cranberry | 295 2.8 .5 .1 77 5 60 8 0 | 145 | 15

# Canned goods
chopped tomato, canned tomato, crushed tomato, plum tomato, passata, tomato sauce, pasta sauce, marinara sauce | 32 1.6 .3 0 7.3 1.9 4.4 186 0 | 240 |
tomato paste, tomato purée, tomato puree | 82 4.3 .5 .1 19 4.1 12 59 0 | 262 | | 170
sun-dried tomato | 230 10 8 1.2 35 9 20 250 0 | 80 | 4
coconut milk, coconut cream | 197 2 21 19 2.8 0 2 13 0 | 240 |
dried chickpea, dried bean, dried black bean, dried kidney bean, dried white bean | 378 20 6 .6 63 12 11 24 0 | 200 |
chickpea | 139 7 2.6 .3 22 6 4 250 0 | 160 |
bean, kidney bean, black bean, white bean, cannellini bean, butter bean | 120 8 .5 .1 21 7 .5 240 0 | 170 |
lentil, split pea | 352 25 1.1 .2 63 11 2 6 0 | 192 |
cooked lentil | 116 9 .4 .1 20 7.9 1.8 2 0 | 198 |
stock, broth, bouillon | 6 .6 .2 .1 .4 0 .2 290 0 | 240 |
stock cube, bouillon cube, stock powder, bouillon powder | 198 15 4.7 1.2 23 0 0 24000 13 | 190 | 10
soup, gravy | 70 1.6 4 1 7 .8 1.5 620 2 | 248 |
soup mix, gravy mix, sauce mix, dressing mix | 330 7 5 2 65 4 10 8000 0 | 130 | | 35
water chestnut | 50 .9 .1 0 12 2.5 2.5 8 0 | 140 | 8 | 227
olive | 115 .8 11 1.4 6 3.2 0 735 0 | 135 | 4 | 170
caper | 23 2.4 .9 .2 4.9 3.2 .4 2348 0 | 120 | | 100
salsa | 36 1.5 .2 0 7 1.9 4 430 0 | 260 |
gherkin, pickle, kimchi, sauerkraut | 15 1 .3 0 2.6 1.6 1 800 0 | 150 | 35

# Oils and condiments
oil, olive oil, vegetable oil, sunflower oil, sesame oil | 884 0 100 13 0 0 0 0 0 | 217 |
shortening, lard | 890 0 99 32 0 0 0 0 30 | 205 |
vinegar, rice vinegar, balsamic vinegar | 30 0 0 0 3 0 2 8 0 | 239 |
soy sauce, tamari | 53 8 .6 .1 4.9 .8 .4 5493 0 | 255 |
fish sauce | 35 5 0 0 3.6 0 3.6 7851 0 | 288 |
oyster sauce, hoisin sauce, teriyaki sauce | 130 2 .8 .1 28 1 20 2400 0 | 280 |
tamarind paste, tamarind | 200 2 .5 .2 50 4 40 20 0 | 270 |
worcestershire sauce | 78 0 0 0 19 0 10 980 0 | 275 |
hot sauce, pepper sauce, sriracha, chilli sauce, harissa | 90 2 1.5 .2 18 2 13 2000 0 | 270 |
mustard, dijon mustard, stone ground mustard | 60 3.7 3.3 .2 5.8 4 .9 1104 0 | 249 |
ketchup | 101 1 .1 0 27 .3 21 907 0 | 240 |
barbecue sauce, bbq sauce | 172 .8 .6 .1 41 .9 33 1027 0 | 280 |
mayonnaise, mayo | 680 1 75 12 .6 0 .6 635 42 | 220 |
miso, miso paste, gochujang, doenjang | 200 10 5 .9 30 5 12 3200 0 | 275 |
curry paste | 110 2.5 5 .5 14 4 4 2200 0 | 256 |
pesto | 420 5 42 6 6 2 2 900 8 | 230 |
tahini | 595 17 54 7.5 21 9 .5 115 0 | 240 |
peanut butter, almond butter | 588 25 50 10 20 6 9 426 0 | 258 |
cranberry sauce | 159 .9 .2 0 40 1.1 32 5 0 | 277 |
applesauce, apple sauce | 45 .2 .1 0 11 1.2 9 2 0 | 244 |
jam, marmalade, grape jelly | 278 .4 .1 0 69 1.1 49 32 0 | 320 |

# Spices
salt, sea salt | 0 0 0 0 0 0 0 38758 0 | 288 |
pepper, black pepper, white pepper, peppercorn, pepper corn | 251 10 3.3 1.4 64 25 .6 20 0 | 110 | 0
dried chilli, dried chili, dried chile, dried red chilli, dried red chili, guajillo chile, ancho chile, chile de arbol | 300 12 9 1.4 55 25 30 80 0 | 40 | 4
chilli flake, chili flake, red pepper flake, pepper flake, chilli powder, chili powder, cayenne, cayenne pepper, gochugaru | 290 13 15 3 50 30 8 60 0 | 90 |
spice, paprika, cumin, cinnamon, turmeric, ground coriander, coriander seed, cardamom, nutmeg, oregano, garam masala, curry powder, star anise, allspice, fennel seed, mustard seed, mixed spice, saffron, za'atar, sumac, five-spice powder, cinnamon stick, fenugreek, fenugreek leaf, garlic powder, onion powder, ginger powder, ground ginger, mustard powder, ground mustard, dry mustard, lemon pepper, celery seed, whole clove, ground clove, cumin seed | 300 11 12 1.5 55 30 5 40 0 | 100 | 2
italian seasoning | 300 11 12 1.5 55 30 5 40 0 | 100 | | 28
seasoning | 300 11 6 1.5 50 15 8 6000 0 | 110 | | 28

# Nuts and seeds
almond | 579 21 50 3.8 22 12.5 4.4 1 0 | 143 | 1.2
walnut, pecan, hazelnut | 650 15 64 6 14 8 3.5 1 0 | 110 | 4
peanut, cashew, pistachio, nut | 565 22 47 7 24 7 5 15 0 | 140 |
pine nut | 673 14 68 4.9 13 3.7 3.6 2 0 | 135 |
sesame seed, pumpkin seed, sunflower seed, poppy seed, seed, chia seed | 565 20 48 6 21 10 1 11 0 | 140 |
coconut, desiccated coconut | 660 6.9 65 57 24 16 7.4 37 0 | 85 |

# Chilled
tofu, tempeh | 144 15 9 1.3 3 2 .6 14 0 | 250 | 400 | 400
edamame | 121 12 5 .6 9 5 2 6 0 | 155 |
hummus | 237 7.4 18 2.6 15 5.5 .6 426 0 | 246 |

# Snacks
tortilla chip | 489 7 23 3 65 5 1.3 400 0 | 30 |
potato chip | 536 7 35 4 53 4 .5 525 0 | 25 |

# Frozen
ice cream | 207 3.5 11 6.8 24 .7 21 80 44 | 133 |

# Drinks
water, ice, sparkling water | 0 0 0 0 0 0 0 3 0 | 237 |
wine, white wine, red wine, sake, mirin, sherry, marsala | 90 .1 0 0 4 0 3 6 0 | 236 | | 750
beer, cider | 43 .5 0 0 3.6 0 0 4 0 | 240 | | 355
apple juice, grape juice, cranberry juice | 48 .2 .1 0 12 .2 11 4 0 | 248 |
cola, coke, lemonade, ginger ale, ginger beer, root beer, orange soda | 41 0 0 0 10.5 0 10.5 4 0 | 245 | | 355
rum, brandy, vodka, tequila | 231 0 0 0 0 0 0 1 0 | 222 |
`;
