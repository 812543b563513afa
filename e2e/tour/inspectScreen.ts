/**
 * What the screen in front says and offers, and what of it leaves the window. It runs inside the page, beside axe-core,
 * and may use nothing from around it.
 */
export function inspectScreen() {
  const CONTROLS =
    'a, button, input, textarea, select, [tabindex="0"], [role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch], [role=slider], [role=option], [role=menuitem]';
  const { axe } = globalThis as unknown as { axe: typeof import('axe-core') };

  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest('[aria-hidden=true], [inert]');
  const ancestorsOf = (element: Element | null): Element[] =>
    element ? [element, ...ancestorsOf(element.parentElement)] : [];
  const isMeantToSlide = (element: Element) =>
    ancestorsOf(element).some(
      (one) => one.matches('.leaflet-container') || /auto|scroll/.test(getComputedStyle(one).overflowX),
    );
  const sticksOut = ({ left, right, width }: DOMRect) => width > 0 && (left < -1 || right > innerWidth + 1);
  function isOnTop(element: Element) {
    const { left, top, width, height } = element.getBoundingClientRect();
    // A sheet's backdrop is free only above the sheet.
    return [height / 2, 4].some((down) => element.contains(document.elementFromPoint(left + width / 2, top + down)));
  }

  const texts: string[] = [];
  const tooWide: string[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node; node = walker.nextNode()) {
    const [text, holder] = [node.textContent!.trim(), node.parentElement!];
    if (!text || !isShown(holder)) continue;
    texts.push(text);
    const range = document.createRange();
    range.selectNode(node);
    if (!sticksOut(range.getBoundingClientRect()) || isMeantToSlide(holder)) continue;
    const shortened = ancestorsOf(holder).find((one) => getComputedStyle(one).textOverflow === 'ellipsis');
    if (!shortened || sticksOut(shortened.getBoundingClientRect())) tooWide.push(text);
  }

  axe.setup(document);
  const controls = [...document.querySelectorAll(CONTROLS)].filter(isShown).map((element) => {
    const name = axe.commons.text.accessibleText(element).trim();
    if (sticksOut(element.getBoundingClientRect()) && !isMeantToSlide(element)) tooWide.push(name);
    return {
      name,
      isOnTop: isOnTop(element),
      isMainTab: !!element.closest('[data-testid=tab-bar]'),
      markup: element.outerHTML.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160),
    };
  });
  axe.teardown();
  if (document.documentElement.scrollWidth > innerWidth) tooWide.push('the page itself');

  const alerts = [...document.querySelectorAll<HTMLElement>('[role=alert]')]
    .filter(isShown)
    .map(({ innerText }) => innerText)
    .filter(Boolean);
  return { texts, controls, alerts, tooWide };
}
