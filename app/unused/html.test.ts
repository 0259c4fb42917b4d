import { blocksOf } from './html';

test('titles and paragraphs come as plain texts', () => {
  const html = `<h1 class="x">Regala &amp; gana</h1>
    <p>Una <b>cosa</b><br/>a la
    semana &#8364; &unknown;</p><p> </p>Y m&#xe1;s`;
  expect(blocksOf(html)).toEqual([
    { isTitle: true, text: 'Regala & gana' },
    { isTitle: false, text: 'Una cosa\na la semana € &unknown;' },
    { isTitle: false, text: 'Y más' },
  ]);
});
