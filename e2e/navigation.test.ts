import { setTimeout } from 'node:timers/promises';
import type { Locator, Request } from 'playwright-core';
import type { RouteParams } from '../app/core/navigator/params';
import type { Navigator } from '../app/core/navigator/router';
import { type RouteName, tree } from '../app/core/navigator/tree';
import type { Handshake, Product, ProductRequest, Wish } from '../app/core/records';
import { withBrowser } from './browser';
import { signIn } from './signIn';

const phone = withBrowser();

/** The screen that shows first where a route leads. */
function firstScreen(name: string, shown: 'screen' | Navigator): string {
  const [inner] = shown === 'screen' ? [] : Object.entries(shown.routes);
  return inner ? firstScreen(...inner) : name;
}

/** Gives what waits until a screen has drawn itself and all that it loads. */
function watchLoading() {
  const underWay = new Set<Request>();
  const forget = (request: Request) => void underWay.delete(request);
  phone
    .page()
    .on('request', (request) => void underWay.add(request))
    .on('requestfinished', forget)
    .on('requestfailed', forget);
  const nextFrame = () =>
    phone.page().evaluate(() => new Promise<unknown>((resolve) => requestAnimationFrame(resolve)));
  return async () => {
    do {
      while (underWay.size > 0) await setTimeout(5);
      await nextFrame();
    } while (underWay.size > 0);
  };
}

/** Asks the back-end as the signed-in member. */
const ask = <Answer>(path: string): Promise<Answer> =>
  phone.page().evaluate((address) => {
    const authorization = `Bearer ${localStorage.getItem('secret:AUTH_TOKEN')}`;
    return fetch(address, { headers: { authorization } }).then((answer) => answer.json());
  }, path);

type Needed = {
  [Name in RouteName as undefined extends RouteParams[Name] ? never : Name]: RouteParams[Name];
};

/** What the routes open with that can't do without. */
async function findParams(): Promise<Needed> {
  const [{ id: requestId }] = await ask<[ProductRequest]>('/api/product-request/list/v2');
  const request = await ask<ProductRequest>(`/api/product-request/${requestId}/v2`);
  const product = await ask<Product>(`/api/product/${request.product.id}`);
  const wishes = await ask<{ data: [Wish] }>('/api/wish/search');
  const [handshake] = await ask<[Handshake]>('/api/user/1/handshakes');
  const [wish] = wishes.data;
  const { user } = request;
  const event = { category: '', action: '' };
  const message = { message: 'Hola' };
  return {
    SignupSocialConfirmation: { provider: 'google', data: {} },
    WizardMotivation: { payload: [{ text: 'Regala', event }] },
    WizardInterests: { payload: [{ text: 'Regalar', event, illustration: 'GIVE' }] },
    WizardInterest: {
      content: { title: 'Regala', text: '', image: 'world', screenToNavigate: 'Home', event },
    },
    WizardPublish: { payload: {} },
    WizardPublishProductSuccess: { product },
    WizardPublishWishSuccess: { wish },
    Product: { product },
    Bid: { product },
    RequestProduct: { product },
    RequestPreview: { action: { ...message, id: product.id, points: 0 } },
    RequestList: { product },
    Request: { requestId },
    RequestReject: { request },
    Wish: { wish },
    OfferProduct: { wish, gift: product },
    OfferPreview: { wish, gift: product, message: 'Hola' },
    OfferFromMyList: { wish },
    OffersList: { wish },
    Offer: { offerId: requestId, wishId: wish.id },
    Chat: { chatId: request.chat.id },
    RateUser: { request },
    RateReason: { request },
    RateCondition: { request },
    RateThanks: { request },
    RateWhyNotThanks: { request },
    RateResult: { request },
    RateSuccess: { request },
    ShippingRequest: { productId: product.id },
    Payment: { amount: 5, subjectId: requestId },
    ProfessionalInfo: { profileId: user.id },
    ReportProblem: { profile: user },
    GivePoints: { profile: user },
    Handshake: { handshake },
    Handshakes: { handshakes: [handshake] },
    Promotion: { id: 1 },
    InputTextOnNewScreen: { title: 'Texto', onChangeText() {} },
    Webview: { url: 'about:blank' },
  };
}

test('every route opens by its name', async () => {
  await signIn(phone);
  const params: Partial<Record<string, object>> = await findParams();
  const isLoaded = watchLoading();
  const faults: string[] = [];
  phone.page().on('pageerror', ({ message }) => void faults.push(message));
  const { Onboarding, Main } = tree.routes;
  for (const [name, shown] of [Onboarding, Main].flatMap(({ routes }) => Object.entries(routes))) {
    await tell('route', { routeName: 'HomeIndex' });
    // Functions don't reach a browser.
    const route = JSON.parse(JSON.stringify({ routeName: name, params: params[name] }));
    // Whoever lives where the service has started is led on from some of them at once.
    const screen = phone.page().getByTestId(firstScreen(name, shown)).last();
    await Promise.all([screen.waitFor({ state: 'attached' }), tell('route', route)]);
    await isLoaded();
    expect({ name, faults }).toEqual({ name, faults: [] });
  }
}, 240_000);

test('what a page has loaded is there again when it is opened anew while it still closes', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  const { Payment, RateResult, RateUser } = await findParams();
  const isLoaded = watchLoading();
  const pages = { MyGroups: {}, FriendRequests: {}, MyProducts: {}, MyFavoritesProducts: {} };
  for (const [name, params] of Object.entries({ ...pages, Payment, RateResult, RateUser })) {
    const screen = phone.page().getByTestId(name);
    async function read() {
      await phone.openRoute(name, params);
      await setTimeout(500); // The one before has slid away by then.
      await isLoaded();
      return { name, text: await screen.innerText() };
    }
    const first = await read();
    expect(first.text).not.toBe('');
    await phone.page().goBack();
    expect(await read()).toEqual(first);
  }
});

/** The phone's services speak to the application by events of the page. */
const tell = (name: string, detail: unknown) =>
  phone.page().evaluate((event) => dispatchEvent(new CustomEvent(`yorbel:${event.name}`, event)), {
    name,
    detail,
  });
const link = (path: string) => `yorbel://yorbel/${path}`;

/** Draws the screen away with a finger from the left edge. */
async function swipe() {
  const { mouse } = phone.page();
  await mouse.move(5, 300);
  await mouse.down();
  await mouse.move(300, 300, { steps: 8 });
  await mouse.up();
}

test('links, messages and tabs lead into the application, and there is a way back', async () => {
  const card = 'Tu karma está creciendo';
  const gift = 'Bicicleta de paseo roja';
  await signIn(phone);
  const page = phone.page();
  await phone.touch('Descubre');
  await phone.touch(gift);
  await phone.sees('3 interesados');
  await tell('link', link('friend-ranking'));
  await phone.sees('Ranking de amigos');

  const notification = { title: 'Teo', body: '¿Sigue disponible?' };
  await tell('push', { notification, data: { action: { deepLink: link('points') } } });
  await phone.touch('¿Sigue disponible?');
  await phone.sees('Tus llaves');
  await phone.leaves('¿Sigue disponible?');

  await page.goBack();
  await phone.leaves('Tus llaves');
  await swipe();
  await phone.leaves('Ranking de amigos');
  await phone.press('Volver');
  await phone.sees(gift);
  await page.goBack();
  await phone.sees(card);

  await page.goto(`${new URL(page.url()).origin}?link=${link('friend-ranking')}`);
  await phone.sees('Ranking de amigos');
  await phone.press('Volver');
  await phone.sees(card);
});

test('a link that is touched without a connection opens once there is one', async () => {
  await signIn(phone);
  await phone.page().addInitScript(() => {
    let isOnline = false;
    Object.defineProperty(navigator, 'onLine', { get: () => isOnline });
    addEventListener('online', () => {
      isOnline = true;
    });
  });
  await phone.reload();
  await phone.sees('Sin acceso a Internet');
  await tell('link', link('mygroups'));
  await phone.page().evaluate(() => dispatchEvent(new Event('online')));
  await phone.sees('Tus grupos');
  await phone.press('Volver');
  await phone.sees('Inicio');
});

test('a phone that is folded while the application runs still shows all of it', async () => {
  await signIn(phone);
  const page = phone.page();
  await page.setViewportSize({ width: 300, height: 700 });
  await setTimeout(100);
  const menu = await page.getByRole('button', { name: 'Menú', exact: true }).boundingBox();
  expect(Math.round((menu?.x ?? 0) + (menu?.width ?? 0))).toBe(300);
  await phone.press('Menú');
  await phone.sees('Tu perfil');
});

test('the second touch of a double tap is neither for what it opens nor for what it uncovers', async () => {
  await signIn(phone);
  const page = phone.page();
  async function touchTwice(what: Locator, open = async () => {}) {
    // It has to stand still.
    await what.first().hover();
    const { x = 0, y = 0, width = 0, height = 0 } = (await what.first().boundingBox()) ?? {};
    await open();
    await page.mouse.click(x + width / 2, y + height / 2);
    await setTimeout(100);
    await page.mouse.click(x + width / 2, y + height / 2);
    await setTimeout(500);
  }
  await touchTwice(page.getByText('Bufanda y guantes de lana'), () => phone.press('Publicar'));
  expect(await page.getByRole('button', { name: 'Volver' }).count()).toBe(0);

  await phone.touch('Bruno necesita algo');
  await phone.sees('Ofrécele un regalo de los tuyos');
  await touchTwice(page.getByText('Ofrécele un regalo de los tuyos'));
  await phone.sees('Buen gesto, Lucía');

  await phone.openRoute('MyFavoritesProducts');
  const hearts = page.getByRole('button', { name: /^Me gusta: / }).filter({ visible: true });
  await hearts.first().waitFor();
  const [first, second] = await hearts.evaluateAll((all) => all.map((one) => one.ariaLabel));
  await touchTwice(hearts);
  await hearts.and(page.getByLabel(first ?? '')).waitFor({ state: 'hidden' });
  expect(await hearts.and(page.getByLabel(second ?? '')).count()).toBe(1);
  await phone.openRoute('HomeIndex');

  await phone.touch('Descubre');
  await touchTwice(page.getByText('Categorias'));
  await phone.sees('Selecciona categoría');
});

test('back closes what lies over a screen first, and nothing beneath can be reached', async () => {
  await signIn(phone, 'marcos@yorbel.test');
  const page = phone.page();
  await phone.press('Menú');
  await phone.sees('Tu perfil');
  expect(await page.getByRole('main').count()).toBe(0);
  await page.goBack();
  await phone.leaves('Tu perfil');

  await page.getByRole('tab', { name: 'Descubre' }).press(' ');
  await phone.touch('Tetera de cerámica con taza');
  await phone.press('Más opciones');
  await phone.sees('Marcar como inapropiado');
  await setTimeout(300); // While it rises it doesn't answer.
  await page.goBack();
  await phone.leaves('Marcar como inapropiado');
  await phone.sees('Pedir este regalo');
});
