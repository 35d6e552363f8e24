// @ts-check
// Symbols that the free sets lack, for 24 x 24: they stay clear where they stand small.

/** An awning over window and door. */
const shop = () => {
  const stripes = [0, 1, 2, 3].map((index) => {
    const [above, below] = [4.8 + 3.75 * index, 1.4 + 5.4 * index];
    return `M${above} 2h3.1L${below + 4.7} 9.2a2.35 2.35 0 0 1-4.7 0z`;
  });
  return `${stripes.join("")}M3.5 12.6h17V22.5h-17zm2.3 2.3v4.4h5.7v-4.4zm8 0v7.6h4.4v-7.6z`;
};

export const own = {
  width: 24,
  height: 24,
  icons: { shop: { body: `<path fill="currentColor" fill-rule="evenodd" d="${shop()}"/>` } },
};
