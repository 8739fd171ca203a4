// Simulates the script of the support chat's provider.
(() => {
  // Most providers recognise returning visitors like this, by either of the two.
  const visitor = /la_visitor=(\d+)/.exec(document.cookie)?.[1] ?? localStorage.getItem('la_visitor') ?? Date.now();
  // biome-ignore lint/suspicious/noDocumentCookie: as above
  document.cookie = `la_visitor=${visitor}; path=/; max-age=31536000`;
  localStorage.setItem('la_visitor', visitor);
  const fields = { visitor };
  const home = new URL('.', document.currentScript?.src ?? location.href);
  const languageOf = (address) => new URL(address, home).searchParams.get('lang') ?? 'en';
  window.LiveAgent = {
    addTicketField(name, value) {
      fields[name] = value;
    },
    createButton(id, script) {
      const div = document.createElement('div');
      div.textContent = 'Chat';
      script.after(div);
      return {
        div,
        form: {
          get url() {
            return `${new URL('form', script.src || home)}?${new URLSearchParams({ ...fields, button: id, lang: languageOf(script.src) })}`;
          },
        },
      };
    },
  };
})();
