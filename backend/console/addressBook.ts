type Contact = { name: string; emails: string[] };

/** Two of them are in the demo data, one under a second address; the others want an invitation. */
const FIRST_CONTACTS: Contact[] = [
  { name: 'Tom Walsh', emails: ['tom@tavo.test'] },
  { name: 'Hanna', emails: ['hanna.private@example.com', 'hanna@tavo.test'] },
  { name: 'Uncle Pete', emails: ['pete@example.com'] },
  { name: '', emails: ['book.club@example.com'] },
];

/** Whom a phone would know. A browser has no contacts of its own. */
export function createAddressBook() {
  const added: Contact[] = [];
  return {
    list: () => [...FIRST_CONTACTS, ...added],
    add: (contact: Contact) => void added.push(contact),
    clear: () => void added.splice(0),
  };
}
