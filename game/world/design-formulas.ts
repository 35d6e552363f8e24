/** The number of a type's level in `itemLevelMultipliers` tells how much one piece of it does. */
export const itemLevelMultipliers = { 1: 1, 2: 1.6, 3: 2.5, 4: 4, 5: 7 };

/** What each category does for a meal, by its id. */
export const foodCategoriesCoefficients = { 103: 0, 104: 0.2, 105: 1 };

const helps = `function (args, resources, itemTypes) {
  var worth = 0, kinds = 0;
  for (var id in resources) {
    var count = Number(resources[id]);
    if (!(count > 0) || !itemTypes.hasOwnProperty(id)) continue;
    worth += count * itemLevelMultipliers[itemTypes[id].level];
    kinds++;
  }
  // Materials that are mixed hold better, and more than enough adds little.
  worth *= 1 + 0.15 * Math.max(0, Math.min(kinds, 4) - 1);
  return args.most * worth / (worth + Number(args.half));
}`;

const nourishes = `(args, resources, itemTypes) => {
  let taste = 0, pieces = 0;
  for (const id of Object.keys(resources)) {
    const count = parseInt(resources[id]), type = itemTypes[id];
    const suits = foodCategoriesCoefficients[type.category_id] || 0;
    taste += count * suits * itemLevelMultipliers[type.level];
    pieces += count;
  }
  return pieces ? args.most * (1 - Math.pow(0.9, taste)) / Math.max(1, pieces / 50) : 0;
}`;

/** What goes into a product takes time; each further property takes a tenth more. */
const productionPoints = `function (properties, itemTypes) {
  var hours = 0, used = 0;
  for (var name in properties) {
    var before = hours;
    for (var id in properties[name]) hours += properties[name][id] * itemTypes[id].produce_hours;
    if (hours > before) used++;
  }
  return used ? 5 * (0.5 + hours) * (1 + (used - 1) / 10) : 0;
}`;

/** Who wants much of one material has to pay more for each piece of it. */
const price = `function (properties, itemTypes) {
  var counts = 0, sum = 0;
  for (var name in properties) {
    var chosen = properties[name];
    for (var id in chosen) {
      var count = +chosen[id], type = itemTypes[id];
      if (!count) continue;
      sum += count * type.price * (1 + Math.floor(count / 25) / 10);
      counts += 1;
    }
  }
  return counts === 0 ? 0 : 10 + sum * (counts > 3 ? 1.2 : 1);
}`;

/** Players' clients get these texts and work out the same as the game. */
export const relations = {
  helps,
  nourishes,
  productionPointsRelation: productionPoints,
  priceRelation: price,
};
