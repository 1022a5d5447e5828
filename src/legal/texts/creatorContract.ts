/*
 * Builds the contract between a creator and a user as one marked string, with the operator's
 * details filled in. `readDocument` turns it into a head line, a title and eight sections. Clause
 * numbers are typed by hand and must start a line, begin at 1 in each section and rise by one, as
 * from 2.5 to 3.1 or from 8.9 to 8.10; `documents.test.ts` checks this. Items such as `(a)` carry
 * no mark and stay in the body text, so the blank lines between them make their spacing.
 */
import { settings } from '#/platform/settings';

/**
 * Read once, when the module loads, and written into the string at that moment, so the settings
 * must be ready by then. The values pass through `readDocument` with the rest, so a `**` or a line
 * break in one would be read as part of the document. When clauses are renumbered, follow each
 * reference by hand: if 2.3 were removed and the rest moved up, `clause 2.3` in 4.1 would still
 * name an existing clause and pass the test, but it would mean the former 2.4.
 */
const { operator } = settings;

// One line is one paragraph. `../blocks.ts` tells what the marks mean.
export const creatorContract = `
> In effect from December 26, 2026

# Creator Contract
This contract is made between a creator who publishes recipes on a page of their own in Tavo, and a user who saves or otherwise obtains recipes from that page. It is made under the Terms of Service of the Tavo app, which both of them have accepted. ${operator.name}, the company that runs the app, brings the two together, but is not a party to this contract.

The contract takes effect each time a user obtains something from a creator through the app, for instance by saving a recipe from the creator’s page. It applies to whatever was obtained in that way. Nothing has to be signed. Looking at a page or following a creator does not yet bring a contract about.

## 1. Defined terms and interpretation
1.1 **Defined terms**

The following words have a fixed meaning in this contract. Words that are defined only in the Terms of Service mean the same here as they do there.

**“App”** means the Tavo app, on a phone or in a browser.

**“Company”** means ${operator.name}, ${operator.address}.

**“Content”** means recipes with their texts, photos, videos, notes and figures, and folders of such recipes.

**“Contract”** means this contract between one Creator and one User.

**“Creator”** means a person or business to whom the Company has given a Creator Page, and who has published the Content in question there.

**“Creator Content”** means Content that the Creator publishes on the Creator Page or offers through it.

**“Creator Page”** means the page in the App on which the Creator presents themselves and their Content to all users.

**“Free Content”** means Creator Content for which no Price is asked. At present, all Creator Content in the App is Free Content.

**“Kitchen”** means the collection of recipes that the User keeps in the App.

**“Law”** means every statute, regulation, order and judgment that binds the party concerned.

**“Licence”** means the right to use Creator Content that clause 2.2 describes.

**“Paid Content”** means Creator Content for which the Creator asks a Price, as soon as the App makes that possible.

**“Price”** means the sum that the App shows for Paid Content before the User orders it, with all taxes and fees.

**“Subscription”** means an order of Paid Content for a period that is paid for again and again.

**“Terms of Service”** means the agreement between the Company and everybody who uses the App.

**“User”** means a person who obtains Creator Content through the App.

1.2 **Interpretation**

Some ordinary words are used in a fixed sense:

(a) **“including”** introduces examples, and other things can belong there too;

(b) **“or”** means one or the other or both;

(c) **“party”** means the Creator or the User, and “parties” means both;

(d) **“written”** includes e-mail and messages in the App;

(e) **“day”** means a calendar day;

(f) **“month”** means the time up to the same date of the next month, or up to its last day if it has no such date;

(g) **“obtain”** means to save Content in a Kitchen, or to order it;

(h) **“perpetual”** means without an end that was fixed beforehand;

(i) **“must”** lays down a duty, and “may” gives a permission;

(j) **“clause”** refers to a numbered paragraph of this Contract.

## 2. The licence
2.1 **The parties**

The Creator is the person or business named on the Creator Page. The User is the holder of the account with which the Content was obtained. If the Creator is a business, the Creator Page must say so, and must give the details that the Law asks of a business that deals with consumers. Each party can ask the other for these details through the Company, which passes on such a request and the answer to it.

If the User is a minor, this Contract binds the minor only if a parent or guardian has agreed to it, or if the Law lets the minor enter into it alone. To save Free Content, the agreement under which the minor may use the App is enough.

If several people run a Creator Page together, they are one party. Each of them can receive messages of the User on behalf of all, and all of them are bound by what one of them has promised in the name of the page.

2.2 **What the Creator allows the User**

The Creator gives the User a Licence to keep the Creator Content in the Kitchen, to read it, to cook from it, and to scale, convert, translate, print and export it for the User’s own household. The User may change a recipe for personal use, also with the help of the App, for example by saving a cheaper version of it.

The User may share the Creator Content by means of the functions that the App provides for it, and may show a photo of the finished dish to anybody. The User may not publish the Creator’s texts, photos or videos elsewhere, sell them, or pass them off as their own.

A User who cooks for guests, for a school or in a restaurant may also cook from the Creator Content there, and may name the Creator on the menu. Printing the recipe on the menu, in a book or on a packet needs the Creator’s permission.

2.3 **When the Licence is perpetual**

The Licence to Free Content is perpetual once the User has saved it. The same is true of Paid Content for which the User has paid once and not for a period. The Licence to Content that belongs to a Subscription lasts as long as the Subscription, unless the App says before the order that the User may keep what was saved.

A perpetual Licence continues if the Creator later asks a Price for the same Content, changes the Content, or gives up the Creator Page. It ends only as section 4 describes.

2.4 **No ownership**

The User receives a right of use and nothing more. Copyright and all other rights in the Creator Content, including the right of its author to be named, remain with the Creator, or with whoever has given the Creator permission to publish it. The Creator may go on using the Content in any way, and may allow others to use it. The User may not lend or transfer the Licence to somebody else, except by sharing in the App.

Ideas, methods and lists of ingredients are free in many countries. This Contract does not make anything the Creator’s property that the Law leaves to everybody. It protects the words, pictures and films in which the Creator has put them.

2.5 **Access**

The Creator must make the Content available in the App as soon as the User has obtained it, and must leave it there in a state in which it can be cooked from: with all ingredients, all amounts and all steps. If the Creator notices a mistake that could endanger somebody, for example an ingredient that is missing from the list and often causes allergies, the Creator must correct it without delay.

If the Creator changes a recipe after the User has saved it, the User sees the changed version, unless the User has saved a version of their own. The Creator should say in the notes if a change is important, for instance because an amount was wrong.

The Creator is not responsible for the App, the User’s phone or the connection between them. The Company answers for the App under the Terms of Service.

Amounts, times and temperatures are given to the best of the Creator’s knowledge, for the kitchen and the equipment that the Creator uses. Appliances and ingredients differ. The User must check whether a dish is done, and whether it contains anything that somebody at the table must not eat.

## 3. Payment
3.1 **Paying for Creator Content**

The App offers no payments at present, so the User owes the Creator nothing. If payments are introduced, a Price is owed only for what the User has ordered with a button that says clearly that the order has to be paid for, after the App has shown the Price, what is included in it, and how long it can be used. The Company, or a payment service that it names, collects the Price on the Creator’s behalf. When the User has paid there, the debt to the Creator is settled.

The Creator must not ask Users for payments outside the App for something that was offered in the App as Free Content. Until payments are introduced, the clauses of this Contract on Prices, Paid Content and Subscriptions have no effect; they are here so that both parties know beforehand what would apply.

If the User gives the Creator something of their own free will, it is a gift and creates no claim to anything in return. Each party pays the taxes that fall on it. If a Price is changed, the change does not affect what has already been ordered.

3.2 **What the parties are bound to**

A single order binds both parties to that order alone. A Subscription binds them for the period that was shown with the order. During that period the Creator must go on publishing what was promised, and may not raise the Price. The User need not save, cook or review anything, and the Creator need not answer questions or take requests, unless the offer said so.

If the Creator can no longer deliver what was promised in a Subscription, for example because the Creator gives up cooking, the Creator must say so as early as possible. The User may then end the Subscription at once and receives back the part of the Price for the time that is left.

3.3 **Automatic renewal**

A Subscription renews itself for a further period of the same length only if this was said beside the order button. The User can switch the renewal off in the App at any time up to the last day of the current period, without giving a reason, and keeps access until that period ends. Before a renewal for a year or more, the User receives a reminder at least 14 days beforehand.

A higher Price applies only from the next period on, and only if the User was told of it at least 30 days before that period begins. Where the Law asks for the User’s consent, the Subscription ends if the User does not give it.

## 4. End of the licence and removal of content
4.1 **When the Licence ends**

The Licence ends:

(a) when the User removes the Content from the Kitchen or deletes the account;

(b) when a Subscription to which the Content belongs has run out, subject to clause 2.3;

(c) when the User has seriously broken clause 2.2, for instance by selling the Creator’s videos, and has not stopped within 7 days of being asked to;

(d) when an order is cancelled or its Price refunded under section 5.

When the Licence ends, the User must delete copies that were exported or printed, apart from those that somebody else may lawfully keep.

4.2 **Removal of Content**

The Creator may take Content off the Creator Page at any time. What a User has already saved stays in the Kitchen in that case, and also if the Creator leaves the App altogether. The same holds if the Creator makes changes to a page or rearranges its folders. If the Creator deletes a recipe itself, it can no longer be opened in the App by anybody; the Licence then goes on for what the User has printed or exported. Whoever does not want to lose a recipe should therefore export it in good time.

The Company may remove Content from the App altogether, from Kitchens as well, if it infringes the rights of others, breaks the Law or the Terms of Service, or endangers somebody’s health. The Creator then owes the User a refund of the Price for Paid Content that the User can no longer use, and in the case of a Subscription a fair part of it.

## 5. Cancellation and refunds
5.1 **Rights of cancellation by Law**

In many countries, consumers may cancel an order that they have placed over the internet within a certain time without giving a reason. In the European Union and the United Kingdom, this time is 14 days. The right can end earlier for digital content: when the User has expressly asked to have it at once, has acknowledged that the right will be lost by that, and has received a confirmation. The App asks for this separately if it applies.

To cancel, the User tells the Creator or the Company so in any clear form. An e-mail to ${operator.mail} that names the account and the order is enough. It is in time if it was sent before the period ended.

The order itself should be printed or saved by the User. The App also sends a confirmation by e-mail, which says what was ordered, from whom, at which Price, and how it can be cancelled.

5.2 **Refunds**

If the User cancels as clause 5.1 allows, the Price is repaid within 14 days by the means with which it was paid, free of charge. Otherwise a Price that has been paid is not refunded, unless:

(a) the Content cannot be opened, or differs seriously from what was described, and the Creator has not put this right within 14 days of being told;

(b) clause 4.2 provides for a refund;

(c) the Law gives the User a right to one.

That a dish was not to the User’s taste is no reason for a refund. The User may say so in a review, as the Terms of Service allow, and the Creator may not make a refund or a favour depend on what the review says.

The User first turns to the Creator, who knows the Content best. If there is no answer within 14 days, the User may write to the Company, which can arrange the refund if it still holds the money, and otherwise asks the Creator for it.

## 6. Settling disputes
6.1 **Governing law**

This Contract is subject to the laws of ${operator.law}, whose law also applies to the Terms of Service. If the User is a consumer, the User keeps the protection of those rules of the country in which they live that cannot be changed by contract.

6.2 **Mediation**

If the parties cannot agree by themselves, they first try to do so with the help of a mediator, a neutral person who leads their talks and decides nothing. The talks are confidential and can be held by video. Each party bears half of the cost, unless they agree otherwise or the Law frees the User from it.

The talks are held in the language in which the Creator Content was published, unless the parties agree on another. They end when the parties agree, when one of them gives up, or after 60 days. What they agree on is written down and binds them.

6.3 **Disputes**

Mediation is meant for every disagreement about whether this Contract exists, what it means and whether it has been kept. A party may go straight to court if a claim has to be secured quickly or would otherwise become barred by time, if it concerns the infringement of copyright, or if it is small enough for a court for small claims.

6.4 **Appointment of a mediator**

The party that wants mediation proposes two people who are trained for it. The other chooses one of them within 14 days, or makes proposals of its own. If there is no agreement after 30 days, either party may ask a recognised institution for mediation in ${operator.law} to name somebody.

6.5 **Steps before a claim**

Before one party turns to a mediator or a court, it must write to the other, say what has gone wrong and what it asks for, and wait 30 days for an answer. If a party does not know how to reach the other, it can send the message to ${operator.mail}, and the Company passes it on. The Company may try to help, but is not obliged to, and does not decide who is right.

## 7. Term and termination
7.1 **Term**

This Contract begins as the introduction says and lasts as long as the User has a Licence under it. Either party may end it at once if the other has seriously broken it and has not put this right within 14 days of a written warning.

A User who no longer wants to have anything to do with a Creator need not end the Contract formally. It is enough to remove the Creator’s recipes from the Kitchen and, where there is a Subscription, to switch off its renewal.

7.2 **Effect of termination**

When the Contract ends, the Licence ends with it, as clause 4.1 describes. Reviews and photos of the finished dish that the User has posted may stay. If the User ends the Contract because the Creator has broken it, the User may keep what was obtained under a perpetual Licence, and receives back the part of the Price that was paid for the time after the end. Contracts between the Creator and other Users, and between the User and other Creators, are not affected.

## 8. Miscellaneous
8.1 **Assignment**

The Creator may transfer this Contract to somebody who takes over the Creator Page, if that person takes on the Creator’s duties as well. The User may not transfer it.

8.2 **Relationship of the parties**

The parties are independent of one another. Neither is the other’s employee, partner or agent, and neither may make promises in the other’s name. The Creator does not work for the Company.

Following, thanking or answering one another creates no duties. The Creator does not learn the User’s e-mail address through this Contract, and may use what the User tells them only to answer the User and to keep to the Contract.

8.3 **Severability**

If part of this Contract is invalid, the rest continues to apply. What the Law provides takes the place of the invalid part. If it provides nothing, the parties agree on a valid rule that comes closest to what they wanted.

8.4 **Survival**

Clauses 2.4 and 5.2, section 6, and claims that have already arisen continue after the Contract has ended.

8.5 **Notices**

The parties write to one another through the addresses on the Creator Page or through the Company at ${operator.mail}. The Company may also show notices of the Creator to the User in the App. It does not tell either party the other’s address without consent, unless the Law demands it. A message counts as received on the day after it was sent, unless the sender learns that it has not arrived.

8.6 **Force majeure**

Neither party is liable for what it cannot do because of an event that it could neither foresee nor prevent, such as a natural disaster, a serious illness, or a failure of the networks. If a Creator can publish nothing for more than 30 days for such a reason, the User may end a Subscription and receives back the Price for the time that is left.

8.7 **Entire agreement**

This Contract, the description of the Content in the App, and the Terms of Service contain everything that the parties have agreed on. If they contradict one another, the Terms of Service go first, then this Contract. What a Creator has promised a User beyond that in writing must be kept all the same.

8.8 **Admissibility**

A printed copy of this Contract, or of a message that was sent electronically, may be used in proceedings in the same way as a document that was made on paper.

8.9 **Headings**

Headings and captions are there to help readers and do not change what a clause means.

8.10 **No application of the UN Convention**

The United Nations Convention on Contracts for the International Sale of Goods does not apply to this Contract.

8.11 **Time**

Periods that are named in this Contract must be kept. If the last day is a Saturday, a Sunday or a public holiday in the place of the party that must act, the next working day is enough.
`;
