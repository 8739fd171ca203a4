import { ServerHtml } from '.';

const seal =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 24 24'%3E%3Ccircle cx='12' cy='12' r='11' fill='none' stroke='%23DFC7B4' stroke-width='2'/%3E%3Cpath d='m7 12 4 4 7-8' fill='none' stroke='%23DFC7B4' stroke-width='2'/%3E%3C/svg%3E";

const html = `
<h1>Welcome bonus terms</h1>
<p>The offer is open to players aged 18 or over who make their <b>first deposit</b> of &euro;20 or more.
  It is governed by the <a href="/termsandconditions">Terms &amp; Conditions</a>; questions go to
  <a href="mailto:support@velmora.example">support@velmora.example</a>.</p>
<h2>How to claim</h2>
<ol>
  <li>Open the cashier and choose a payment method.</li>
  <li>Deposit at least &euro;20. The bonus is credited at once:
    <ul><li>100% up to &euro;200</li><li>50 free spins on <i>Gates of Aurora</i>, ten a day for five days</li></ul>
  </li>
  <li>Play!</li>
</ol>
<h2>What counts towards wagering</h2>
<table>
  <tr><th>Games</th><th>Share</th></tr>
  <tr><td>Slots</td><td>100%</td></tr>
  <tr><td>Roulette, blackjack and other table games</td><td>10%</td></tr>
</table>
<h3>Limits by currency</h3>
<table>
  <tr><th rowspan="2">Currency</th><th colspan="2">Deposit</th><th colspan="2">Bonus</th><th rowspan="2">Free spins are worth</th></tr>
  <tr><th>Least</th><th>Most</th><th>Most</th><th>Largest bet</th></tr>
  <tr><td>Euro</td><td>20</td><td>5,000</td><td>200</td><td>5</td><td>0.10 each, on every line of the game</td></tr>
  <tr><td>Canadian dollar</td><td>30</td><td>7,500</td><td>300</td><td>7.50</td><td>0.20 each</td></tr>
</table>
<hr>
<p style="text-align:center; font-size: 12px">Play responsibly. <span style="color:#E08752">18+</span></p>
<center><a href="https://velmora.example/licence"><img src="${seal}" width="40" height="40" alt="Licence"></a></center>`;

/** An example of the server's HTML, for the gallery. */
export const HtmlSample = () => <ServerHtml html={html} />;
