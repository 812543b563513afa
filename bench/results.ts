import { median, printCount, printRatio } from './report';
import { openAs, type Member, type Stage } from './Stage';

const RESULTS = 500;
const PAGE_SIZE = 20;
const SEARCHES = 5;
const POINTS_A_STEP = 300;
const [FEW_ADS, MANY_ADS] = [20, 100];

const ON_RESULTS = `
  const results = () => qvl.store.getState().SearchClassifieds;
  const list = document.querySelector('[data-testid="results"]');
  const cards = () => list.querySelectorAll('[data-testid^="card_"]');
  const cardAt = (index) => list.querySelector('[data-testid="card_' + results().items[index]?.slug + '"]');
  const scroller = [...list.querySelectorAll('div')].find((one) => getComputedStyle(one).overflowY === 'auto');
  // It waits for a page rather than spin at the end: the server's pace is not what is measured.
  async function scrollTo(index) {
    let most = 0;
    while (!cardAt(index)) {
      scroller.scrollTop += ${POINTS_A_STEP};
      await frame();
      await frame();
      most = Math.max(most, cards().length);
      await new Promise((resolve) => {
        const look = () => results().nextStatus !== 'PENDING' && resolve(stop());
        const stop = qvl.store.subscribe(look);
        look();
      });
    }
    return most;
  }`;

const onResults = <Result>({ page }: Member, script: string) =>
  page.evaluate<Result>(`(async () => { ${ON_RESULTS}; ${script} })()`);

async function searchEverything(app: Member) {
  await app.page.evaluate('until(() => qvl.store.getState().classifiedFilters.filterConfig.item)');
  await app.dispatch({ type: 'classifiedFilters/setSearchActiveFilters', payload: {} });
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'SEARCH_CLASSIFIED_LIST_SCREEN' });
  await app.rests();
  await app.page.evaluate(`until(() => document.querySelector('[data-testid="results"] [data-testid^="card_"]'))`);
}

/** The same search several times over: in the first, the second page would also pay for warming the engine up. */
export async function scrolling(stage: Stage) {
  const app = await openAs(stage, 'empty');
  const mounted: number[] = [];
  const costs: number[][] = [];
  for (let search = 0; search <= SEARCHES; search++) {
    await searchEverything(app);
    costs[search] = [];
    for (let end = PAGE_SIZE; end <= (search ? RESULTS : 5 * PAGE_SIZE); end += PAGE_SIZE) {
      const scroll = async () => mounted.push(await onResults<number>(app, `return scrollTo(${end - 1})`));
      costs[search].push(await app.costOf(scroll));
    }
  }
  await app.close();

  const [second, last] = [1, -1].map((page) => median(costs.slice(1).map((pages) => pages.at(page)!)));
  printCount(`Cards mounted, through ${RESULTS} results`, Math.max(...mounted), 'the most at one time', 39);
  printRatio('Their last page, over the second', last, second, 'ms', 1.2);
}

/** Each ad is another one, opened from its card. */
export async function heap(stage: Stage) {
  const app = await openAs(stage, 'member');
  await searchEverything(app);

  async function heapAfter(from: number, to: number) {
    // One script for all: the browser keeps each one that it is sent, and that would count as the application's.
    await onResults(
      app,
      `for (let index = ${from}; index < ${to}; index++) {
        await scrollTo(index);
        const title = results().items[index].title.toLowerCase();
        const isOpen = () => [...document.querySelectorAll('[role="heading"]')].some((one) => one.textContent.toLowerCase() === title);
        cardAt(index).click();
        await until(isOpen);
        for (let before; before !== (before = commits); ) await new Promise((resolve) => setTimeout(resolve, 200));
        qvl.store.dispatch({ type: 'Navigation/BACK' });
        await until(() => !isOpen());
      }`,
    );
    await app.rests();
    return (await app.heap()) / 1e6;
  }
  const few = await heapAfter(0, FEW_ADS);
  const many = await heapAfter(FEW_ADS, MANY_ADS);
  await app.close();

  printRatio(`The heap after ${MANY_ADS} ads, over that after ${FEW_ADS}`, many, few, 'MB', 1.15);
}
