/*
 * Builds the whole agreement as one template string, with light marks for headings, bold words and
 * the quoted date line. The operator's details are read from the settings and put into the text
 * once, when the module is first loaded, so a later change to the settings does not reach the
 * finished string. Everything else is fixed text, including the date at the top, the clause
 * numbers and the references between clauses. Adding or moving a clause therefore means correcting
 * by hand each place that cites it, as the introduction cites 10.13. A backtick or a dollar sign
 * followed by an opening brace needs escaping here.
 */
import { settings } from '#/platform/settings';

/**
 * Taken out once so that the text can use the short form. Four fields are read: name, address,
 * mail and law. If operator were undefined, the first use in the template would throw while the
 * module loads; a single undefined field would instead print as the word "undefined" in the
 * agreement. The values land in the middle of sentences, so each must fit on one line, since a
 * line break would split the paragraph. The law field follows both "The laws of" and "mediation
 * in", so it has to read as the name of a place, not of a statute.
 */
const { operator } = settings;

// One line is one paragraph. `../blocks.ts` tells what the marks mean.
export const termsOfService = `
> In effect from December 28, 2026

**TERMS OF SERVICE AND LICENCE AGREEMENT FOR THE TAVO APP**

PLEASE READ THIS AGREEMENT BEFORE YOU USE TAVO. IT IS A CONTRACT BETWEEN YOU AND THE COMPANY NAMED BELOW. BY SIGNING UP FOR TAVO OR BY USING IT, YOU ACCEPT IT.

IT SAYS WHAT YOU MAY DO WITH THE APP AND WITH THE RECIPES IN IT, WHICH RIGHTS YOU GIVE US IN WHAT YOU PUT INTO IT, WHAT WE DO NOT PROMISE AND HOW FAR WE ARE LIABLE (SECTION 8), AND HOW WE SETTLE A DISPUTE (SECTION 9).

IF YOU DO NOT AGREE, PLEASE DO NOT SIGN UP AND DO NOT USE TAVO. IF YOU HAVE AN ACCOUNT ALREADY, YOU CAN DELETE IT AT ANY TIME IN THE SETTINGS OF THE APP.

## ${operator.name}
This agreement is made between **${operator.name}**, ${operator.address} (**“Company”**, **“we”**, **“us”** or **“our”**), and the person who uses the services described in it (**“you”** or **“your”**). Each of us is a **“party”**, and both together are the **“parties”**.

We make and run Tavo, an application for phones that can also run in a browser (**“App”**). With it you collect recipes from web pages, social networks, photos and text, cook from them, and share them with other people.

The App, the computers of ours that it talks to, our web pages, and the help that we give you with them are together called the **“Services”**.

These terms, together with the documents to which they refer, are called the **“Agreement”**. It covers everything that you do with the Services, whether you pay for it or not, and whether you have an account or only look around before you open one.

Our Privacy Policy explains what information about you we collect and what for. It informs you and asks nothing of you, so it is not part of this contract; but you should know it before you agree to this one. Both documents can be read in the App at any time under Settings, Legal.

If you publish recipes on a page of your own in Tavo, or obtain recipes from somebody who does, the Creator Contract applies between the two of you as well. It is part of the terms on which we let creators and users meet, but we are not a party to it.

You accept this Agreement by pressing a button that leads on past the words in which you agree to it, by signing up, or by using the Services. You confirm at the same time that you are allowed to enter into it. If you use the Services for a company or an association, you also accept it for them and confirm that you may.

You must be of legal age in the place in which you live to enter into this Agreement by yourself. If you are younger, but at least 13 years old and old enough to use such a service where you live, you may use the Services only if a parent or guardian has agreed to these terms for you. Clause 3.2 says more about this.

**If you are a parent or guardian and let a minor use the Services, you accept this Agreement for the minor, you are responsible for what the minor does with the Services, and you should speak with the minor about what to share there and with whom.**

This Agreement takes effect between us at the moment when you first accept it, and it replaces any earlier terms of service for the App from then on. If you accepted an earlier version, this one applies to you from the date at its top, subject to the next paragraph.

We may change these terms, for instance when the App learns something new, when the law changes, or when a clause has turned out to be unclear. We tell you of a change that matters to you in the App or by e-mail, at least 30 days before it takes effect. A change that the law demands, or that is only to your advantage, can take effect sooner.

If you do not agree with a change, you can delete your account before it takes effect. If you go on using the Services after that day, the changed terms apply. Clause 10.13 describes how changes are made.

## 1. Defined terms and interpretation
1.1 **Defined terms.** In this Agreement, these words have the following meanings, in the singular and in the plural:

**“Account”** means the record under which you sign in to the Services, and everything that is kept under it.

**“Content”** means anything that people put into the Services or bring about through them: recipes, text, photos, videos, reviews, folders, lists, profiles and links.

**“Creator”** means a User to whom we have given a Creator Page.

**“Creator Content”** means Content that a Creator publishes on a Creator Page or offers through it.

**“Creator Page”** means a page in the App on which one person or business presents itself and its recipes to all Users.

**“Device”** means a phone, tablet or computer on which the App runs or is displayed.

**“Import”** means the reading of a recipe from a link, a web page, a photo or a text, and its conversion into the form in which the App keeps recipes.

**“Kitchen”** means the collection of recipes that a User keeps in the App.

**“Law”** means every statute, regulation, order and judgment that binds the person concerned.

**“Minor”** means a person who has not reached the age at which the Law of the place in which they live treats them as an adult.

**“Plate”** means a photo of a dish that a User has cooked and posted in the App.

**“Public Content”** means Content that is visible to all Users, or to anybody who has a link to it.

**“Recipe”** means a recipe as it is kept in the App, with its pictures, ingredients, directions, notes and whatever the Services work out from them.

**“Shared Space”** means a folder, a grocery list or a meal plan to which more than one User belongs.

**“User”** means anybody who uses the Services, you included.

Words that begin with a capital letter and are explained elsewhere in this Agreement mean the same in all of it. Words that appear on the buttons and screens of the App, such as Settings or Save, mean what stands there.

1.2 **Interpretation.** Some ordinary words are used in a fixed sense:

(a) **“including”** and words like it introduce examples, and other things can belong there too;

(b) **“or”** means one or the other or both;

(c) **“person”** can be a human being, a company, an association or a public body;

(d) **“written”** and “in writing” include e-mail and messages in the App;

(e) **“day”** means a calendar day, and a period of days begins on the day after the event from which it runs;

(f) **“month”** means the time up to the same date of the next month, or up to its last day if it has no such date;

(g) **“may”** gives a permission and lays down no duty;

(h) **“must”** lays down a duty;

(i) **“clause”** and “section” refer to the numbered parts of this Agreement;

(j) **“reasonable”** means what somebody fair and sensible would do or accept who knows the circumstances of both sides.

A reference to a Law means that Law as it stands at the time in question. Where an example and a rule seem to contradict one another, the rule applies. Nobody is to be disadvantaged in the reading of a clause because they, or their lawyers, wrote it, except where the Law protects consumers in this way.

The English text of this Agreement is the one that counts. The App itself speaks many languages, but a translation of these terms, wherever you may find one, is only a help for reading. If the Law of your country demands that a consumer receives the contract in another language, write to us and we will send it to you.

## 2. Licence
2.1 **The licence that we give you.** As long as you keep to this Agreement, we allow you to install the App on Devices that you own or control, and to use the Services for yourself, your household and the people for whom you cook (**“Licence”**). The Licence is free of charge at present. It belongs to you alone: you may not sell, rent, lend or pass it on. It is not exclusive, which means that we give the same to others, and it ends when this Agreement ends. We keep all rights that we do not expressly give you here.

You may use the Services as part of your work too, for instance in a restaurant, a school or a magazine. You are then not a consumer in the sense of this Agreement as far as that use is concerned, and you have to see to it that the people who use them with you keep to these terms.

The Licence covers every Device on which you sign in. You may be signed in on several at once, and what you change on one of them appears on the others. If you sell or give away a Device, sign out first, because whoever holds it could otherwise open your Kitchen.

You receive the App as a program that can be run, and not as source code. We are not obliged to hand out the latter, except for those components whose licence demands it.

2.2 **What the Licence does not cover.** Except where the Law allows it and does not let us forbid it, you may not:

(a) copy the App, apart from the copies that installing and backing up your Device bring with them;

(b) change the App, translate it, or make other software out of it;

(c) take the App apart in order to find out how it was written, or get around its technical protection;

(d) remove or cover the notices in it that say to whom something belongs;

(e) offer the Services to others as if they were your own, or build a competing service with the help of Content that you have collected from ours.

Parts of the App that were published under an open-source licence may be used as that licence says. Where it gives you more than this clause, it goes first.

You may of course show the App to others, write about it, take pictures of its screens and publish them, as long as no private Content of other people can be seen in them. Researchers and journalists who want to examine how the App works are welcome to ask us; we will usually say yes.

2.3 **Use by Users.** You may look at, cook from, save, scale, convert, translate, print and export the Recipes that you can see in the App, for your own kitchen and for your family and friends. You may share them by means of the functions that the App provides for it. If you cook for a living, you may cook from them too, unless the person to whom a Recipe belongs has said otherwise. What you may not do is to publish somebody else’s photos, videos or text as your own, or to sell a collection of them. The dish on your table belongs to you in any case.

An export holds the Recipe itself, and not the address from which it was Imported. If you pass a Recipe on, say whose it is, or send a link to it instead: the page behind that link names its source. If you change a Recipe of somebody else and share the result, say that it is your version.

Some Recipes can only be seen by those with whom they have been shared. That somebody has shown you a private Recipe does not entitle you to make it public. Ask its owner first.

2.4 **Use by Creators.** If we have given you a Creator Page, you may use the Services to present yourself and your recipes there, to arrange them in folders, to place links to your other pages, and to share the page wherever you like. For this purpose you may use the Services in the course of your business. You must:

(a) publish only what you have written, photographed or filmed yourself, or may publish with the permission of those who did;

(b) say clearly when you have been paid, or given something, for mentioning a product;

(c) name ingredients that often cause allergies, and say what matters for safe preparation;

(d) keep the description of yourself true, and not pass yourself off as somebody else.

Creators may see how their Recipes are doing, for example how Users have rated them. These figures can be delayed or corrected later, and we do not promise that they reach a certain height.

A Creator Page may be run by several people, for instance by a restaurant or a magazine. In that case one of them holds the Account, and that person is answerable to us for what all of them do. The page can be transferred to another Account if both holders ask us in writing.

Creators do not receive the e-mail addresses of their followers, and may not try to get hold of them by way of the App, for example by demanding them in exchange for a Recipe.

What Creators write, show and recommend on their pages is their own and not ours. We do not employ them, and we do not taste their recipes before they appear. If a Creator Page offers something for sale on another web site, the terms of that site apply there.

2.5 **Granting and withdrawing a Creator Page.** You can apply for a Creator Page by writing to ${operator.mail}. We look at the application and decide as we see fit; nobody has a right to a page. We may take a page offline if it breaks this Agreement or has been left without any recipes for a long time. Unless there is danger in delay, we first tell you what is wrong and give you 14 days to put it right. You can give up your page at any time. Recipes that Users have saved from it until then stay in their Kitchens, as the Creator Contract describes.

When we decide on an application, we look at whether you are who you say, whether the recipes are yours, and whether they can be cooked from. The number of your followers elsewhere is of less importance. If we say no, we tell you why, and you can apply again when something has changed. The order in which the App shows Creators is chosen by our editors. It cannot be bought.

2.6 **Payments between Users and Creators.** At present the App offers no means by which Users could pay Creators, and we collect nothing for either of them. Figures that the App shows to Creators about rewards are estimates and give nobody a claim. If we introduce payments, we will first publish what they cost, who handles them and which share we keep, and nobody will be charged for anything that they have not ordered after being shown its price. Whatever a User and a Creator agree on outside the App is a matter between the two of them, and we are not responsible for it.

A Creator who has been paid by somebody else for showing a product, or who earns something when a User buys through a link, must say so where the product or the link appears, as clause 2.4 demands. That payment, too, is a matter between the Creator and whoever makes it. Taxes on what a Creator earns are the Creator’s own affair.

2.7 **New versions.** We work on the App all the time. New versions can bring functions and take some away. Many reach you by themselves while you use the App; others have to be installed from the app store. We can require a certain version when an older one is no longer safe or no longer works with our computers. The App then tells you so when it starts, and you can go on as soon as you have updated it. This Agreement applies to every version, unless other terms come with it.

Some functions are tried out with a part of the Users before everybody gets them, so that the App can look a little different on your Device than on that of a friend. We may give up such a trial at any time. Content that you have created with a function on trial remains yours, and we do what is reasonable to keep it usable.

## 3. Using the Services
3.1 **Accounts.** You need an Account for nearly everything in the App. You can open one with your e-mail address or by means of an Apple or Google account. You must give an address at which you can really be reached, and keep it up to date: it is our only way to let you back in if you lose your access. If you sign in with Apple, with Google or with a code, and the address is the same each time, you reach the same Account. One person should have one Account, and an Account should be used by one person; a household can work together through Shared Spaces. You choose a name by which others find you (**“Username”**). It must not insult anybody, imitate anybody, or use a name or brand to which somebody else has a better right. If it does, we may ask you to choose another, and change it ourselves if you do not.

Shared Spaces are meant for people who cook, shop or plan together. Whoever owns one decides on its members, and can make others its administrators, editors or viewers. An invitation by link can be used by anybody who gets the link, and ends after seven days. Send it only to those whom you really mean. Viewers can look at what is in a folder or a meal plan, editors can also change it and invite others, and administrators can manage the members as well. In a grocery list viewers, too, can add things, tick them off, remove them and invite others, so that whoever is in the shop can do what has to be done. Administrators can also delete a grocery list or a meal plan with everything that belongs to it. A folder can be deleted only by its owner.

You can follow other Users, and they can follow you, without asking first. Two people who follow each other are friends. Friends see each other’s Plates and reviews, even if their profiles are private, and can look at the public Recipes in each other’s Kitchens. You can stop following somebody, and remove somebody who follows you, at any time; the App does not tell them.

If you invite somebody with your referral code, or enter the code of somebody else, we note who invited whom. Neither of you owes the other anything for it, and neither has a claim to a reward, unless the App expressly promises one when the code is used. You may not publish codes in order to collect invitations from people whom you do not know, and you may not invite yourself.

If you do not use your Account, we keep it nevertheless. We delete one only when you ask for it, when this Agreement gives us the right to, or when the Law obliges us.

You can leave the App at any time without deleting anything: sign out in the Settings, and everything is as you left it when you come back. On a Device that others use too, please do so each time.

3.2 **Accounts of Minors.** Children under 13 may not have an Account. Where the Law sets a higher age for agreeing to such a service by oneself, Minors below that age may have one only if a parent or guardian agrees. The parent or guardian accepts this Agreement for the Minor and is answerable for what happens under the Account. We may ask for confirmation that they have agreed. A parent or guardian may at any time ask us what we keep about the Minor, have the profile made private, or have the Account deleted. Write to ${operator.mail}; we will ask you for something that shows that you are who you say.

We ask parents to set up the App together with their child: to choose a username that does not give away the child’s name, school or town, to make the profile private, and to agree on whom the child may add as a friend. The App has no messages between Users, but whoever can see a review or a photo can also see what a child has written or shown in it.

If we learn that a Minor has an Account without the agreement that is needed, we block it and write to its e-mail address. If no parent or guardian has agreed within 30 days, we delete the Account with all that is in it.

3.3 **Log-in information.** Your password, the codes that we send to you, and your Apple or Google account (together **“Log-in Information”**) open your Kitchen to whoever has them. Keep them to yourself. Do not use a password that you use elsewhere. We never ask you for a password or a code by telephone, mail or chat. If you believe that somebody else knows your Log-in Information, change your password, and tell us if you cannot get into your Account any more. Until you have told us, we must assume that whoever signs in with the right information is you, unless we ought to have noticed that it was not.

A code that we send by e-mail is valid for ten minutes and can be used once. A link with which to set a new password works for an hour. If you receive such a message without having asked for it, somebody has probably mistyped their address; you need not do anything, and nobody can get in without the message. If it happens repeatedly, let us know.

3.4 **Conduct.** Treat other Users with respect. In particular:

(a) be honest in your reviews: rate a Recipe because you have tried it, and not because you know, dislike or were paid by its author;

(b) criticise the food, not the cook;

(c) do not show people in your photos who do not want to be seen there;

(d) do not write to people, or invite them, who have let you know that they do not want it;

(e) in a Shared Space, respect what others have put there, and remember that what you remove is gone for all.

If you come across something that breaks these rules, report it. We look at reports and remove what has to go.

A review can hurt a person who has put much work into a Recipe. Say what did not work, and what you would do differently. Photos in reviews should show the dish that you cooked from that Recipe, and no other.

You can report a review from the menu beside it, and anything else by way of Contact Us in the Settings. Say what you object to and why. We look at each report, and we decide by these terms and not by taste: that somebody dislikes a dish or a diet is no reason to remove it. The person whose Content was reported does not learn from us who reported it.

3.5 **Network access and Devices.** You need a Device that can run the App, and a connection to the internet. You provide both, and you bear what your network provider charges for the data that the App sends and receives; photos and videos can amount to a good deal. Some of what you have opened before is also there without a connection, but we do not promise what. Make sure that your Device has a current system and is protected with a code. We are not responsible for faults of your Device or of your network.

The App contains a browser with which you can open web pages and save Recipes from them. Those pages belong to others, who are responsible for what they show and for what they do with your visit. Enter passwords and payment details there only if you would do so in any other browser. We do not check the pages, and we do not answer for files that you download from them.

Timers, notifications and the reading of links that other apps share with Tavo depend on settings of your Device. If it saves battery power by putting apps to sleep, or if you have switched notifications off, a timer can sound late or not at all.

3.6 **Privacy.** We handle information about you as the Privacy Policy says. Please treat what you learn about others in the same way: where they live, what they are allergic to, what stands on their shopping list. You may use it for the purpose for which they let you see it, and for nothing else. You may not gather information about Users by automatic means or in large numbers. You can choose under Settings, Privacy, whether all Users see your Plates and reviews, or only those who follow you and whom you follow back. Your name, your username, your photo, the picture and the words on your profile, and the lists of those whom you follow and who follow you can always be seen by other Users.

If you ask for help, an administrator may have to see the App as you see it. In such a session nothing of yours can be changed, and we record who opened it and why. If you do not want it, say so when you write to us; we may then be unable to find the fault.

If you share photos of other people, or write about them, you are responsible for having their consent where the Law demands it. If somebody asks you to remove a picture of themselves, please do so. They can also turn to us, and we will remove it if they are right.

If you cook professionally and keep notes on guests in the App, such as their allergies, you are responsible for those notes under the data protection Laws. Use initials or table numbers where you can.

3.7 **Use of Content.** A Recipe in the App can have been read by a program from a page, a caption or a photo of a stained card. Mistakes happen: a spoon becomes a cup, a line is missing. The same is true of what is worked out from it, such as nutrition, cost, conversions, translations and cheaper substitutes. Therefore:

(a) compare an imported Recipe with its source before you rely on it, and correct it where necessary;

(b) check each ingredient yourself if you, or anybody who eats with you, has an allergy or intolerance or must avoid something for other reasons;

(c) cook meat, fish, eggs and preserves as the food authorities of your country advise, whatever a Recipe says;

(d) do not take figures on calories and nutrients as medical advice;

(e) use timers as a help, and do not leave a hot stove because one is running.

Prices that the App shows are estimates. They are based on usual prices in one country and on factors by which we convert them for others, and your shop may charge more or less. The same is true of savings: they say what a cheaper ingredient would probably save. A suggested substitute can also change the taste, the texture, the cooking time and the allergens of a dish. A cheaper version that you save is a Recipe of its own in your Kitchen. The original stays as it was, and later changes to it do not reach the cheaper version.

Recipes, and the texts of the App, can be translated by a program. Amounts, temperatures and the names of ingredients can be wrong in a translation. If something seems odd, look at the Recipe in its original language, which remains available.

When you send a grocery list to a delivery shop, check there what has been put into your basket before you pay. The shop chooses the products that match your list, and it can mistake a bunch for a kilogram.

The App forms a taste profile from the Recipes that you save. It is an estimate, is meant for entertainment, and takes no account of your health.

3.8 **Prohibited use.** You may not use the Services for any of the following (each a **“Prohibited Use”**):

(a) to break a Law, or to help somebody else to do so;

(b) to publish Content that threatens, humiliates or harasses anybody, that stirs up hatred, or that is pornographic;

(c) to publish instructions that endanger life or health, such as recipes with poisonous ingredients that are passed off as food;

(d) to publish what belongs to somebody else without being allowed to, or to Import pages to which you have access only because you got around a lock;

(e) to send advertising to people who have not asked for it;

(f) to bring in viruses or other harmful code, to test our computers for weak points without our permission, or to burden them far more than ordinary use does;

(g) to read Content by automatic means, including in order to train a computer model with it;

(h) to open Accounts in large numbers or under false names, to trade in them, or to produce false likes, followers, reviews or referrals;

(i) to get into Accounts, Recipes or Shared Spaces that are not open to you.

If you find a weakness in our Services by accident, tell us at ${operator.mail}. We are grateful for it, and take no action against anybody who reports it to us in good faith and keeps it to themselves until it has been mended.

Whether something is a Prohibited Use does not depend on whether it succeeds. If you are not sure whether we allow something, such as a program that helps you to move your Recipes from another service, ask us first. We may limit how many Imports, codes or searches an Account can ask for within a certain time, so that the Services remain quick for everybody.

## 4. Proprietary rights
4.1 **What belongs to us.** The App, its design, its program code, its illustrations and the texts that we wrote belong to us or to those who have licensed them to us. They are protected by copyright and other Laws. The collection of information that the Services build up about ingredients, prices and measures is ours too. This Agreement gives you a right to use all this, but sells you none of it.

The recipes that we ourselves provide, for example as a first thing to try, belong to us or to their authors. You may use them like any other Recipe in the App.

4.2 **Names and logos.** The name Tavo, our logo and the look of the App are our marks. You may name Tavo to say that you use it, that a Recipe can be found there, or what you think of it. You may not use the marks in such a way that people believe that something comes from us or has been approved by us when it has not. The names and logos of other companies that appear in the App, such as those of the networks from which you can Import, belong to those companies. That they appear there does not mean that those companies recommend Tavo or work with us.

If you want to print our logo in an article, write to us, and we will send you a suitable file. Please do not change its colours or proportions.

4.3 **Suggestions.** We like to hear what you miss in the App and what annoys you (**“Feedback”**). If you send us Feedback, we may use it without asking you again and without paying for it, also in something that we sell. You keep the right to use the idea yourself and to tell others of it. Please do not send us anything that is meant to remain secret.

Feedback does not include your Content. A recipe that you enclose in a letter to us in order to show a mistake remains yours, and we use it only to find that mistake.

4.4 **Components of others.** The App contains software, fonts and pictures of other authors, who allow everybody to use them under licences of their own. These licences apply to those components in place of the Licence. We tell you on request which components there are and under which terms they can be had.

Some of these authors ask to be named. You find their names and licences in the list that we send you on request at ${operator.mail}.

4.5 **If something infringes your rights.** If you find something in the Services that belongs to you and is there without your permission, write to ${operator.mail} (**“Infringement Notice”**). Please include:

(a) what belongs to you, and where the original can be found;

(b) where in the Services you have seen it, best with a link that you copied in the App;

(c) your name and address, and how we can reach you;

(d) a statement that you believe in good faith that its use is not allowed, and that what you say is true;

(e) your signature, which may be typed.

We then take the Content down if the notice seems well founded, and tell the User who put it there. That User may object. If the objection convinces us, we put the Content back, unless you let us know within 14 days that you have gone to court. Whoever infringes the rights of others time and again loses their Account.

Please send an Infringement Notice only if you are sure of your case. Whoever knowingly makes false statements in one can be liable for the harm that comes of it, to us and to the User whose Content was taken down. The notice is passed on to that User, including your name, so that they can answer it; tell us if there are reasons against this.

## 5. Content
5.1 **The rights that you give us.** We have to be able to store your Content, make smaller copies of your pictures, and show what you share to those with whom you share it. You therefore give us a licence to store, copy, convert, translate, display and transmit your Content as far as this is necessary in order to run the Services for you and for those with whom you share (**“Content Licence”**). It is free of charge and applies worldwide, because our computers and your friends may be anywhere. We may let the companies that work for us do the same on our behalf. We do not sell your Content, and we do not use it to train computer models that are offered to others. We may also show Public Content in the App to other Users, for example among popular Plates. We do not use your Content in advertising unless we have asked you first. The Content Licence ends when you delete the Content or your Account, except for what clause 5.3 says about things that others have saved.

The Content Licence also covers what the Services have to do with your Content in order to offer a function that you use: to read the text on a photo, to find out the ingredients in a list, to estimate what they cost, or to prepare a video so that it plays without interruption. The results of this, such as the list of ingredients read from your photo, belong to the Content and are treated as it is. If you add a photo to a review, the App also shows it among your Plates, and removes it there when you delete the review.

Among popular Plates, on the page of a Recipe and in search results, Public Content appears together with the name and the photo of the User who made it. If your profile is private, your Plates and reviews appear there only to your friends.

You can end the Content Licence for a single thing at any time by deleting that thing. Copies that were made for protection against loss of data are overwritten in the course of the following weeks, and are not used for anything else until then.

5.2 **What we do not answer for.** Most of the Content in the Services comes from Users and from web pages. We do not read it beforehand and cannot promise that it is true, complete, tasty, harmless or lawful. The opinions in it are those of their authors. We may check Content and remove it if it breaks this Agreement, but we are not obliged to look for such Content unless the Law says so. If we remove something of yours, we tell you why, unless the Law forbids it, and you may object by writing to ${operator.mail}. Somebody who did not make the decision will then look at it again.

If your Content has been removed, or your Account restricted, our notice says which Content or which conduct it concerns, on which clause or Law the decision rests, whether somebody had reported it, and whether a program took part in the decision. You may object within six months, free of charge. If the Law of your country gives you the right to go to a body for settling such disputes out of court, or to a court, you keep that right.

We also remove Content when a court or an authority orders it. In that case we can often do no more than pass on the order to you, and you have to turn against it yourself. If an authority asks us to keep a removal secret, we tell you as soon as we may.

Advertising in the guise of a Recipe or a review is not allowed, even if everything in it is true. If you have a business and want to be present in Tavo, apply for a Creator Page.

5.3 **Access to Content.** You decide who can see your Content, within what the App offers:

(a) a private Recipe can be seen by you and by the members of the Shared Spaces into which you put it;

(b) whoever has a link to something that you have shared can open it, and can pass the link on; if you share the link to a private Recipe, the Recipe becomes public;

(c) Public Content can be found, saved and reviewed by every User;

(d) in a Shared Space, the owner and its administrators decide who belongs to it and in which role; clause 3.1 says what each role may do.

If you delete a Recipe that you wrote yourself, it is gone for everybody, also for those who had saved it. An Imported Recipe only leaves your own Kitchen, and others who have saved it keep it, also if you take it out of a Shared Space. If you leave a Shared Space, what you put into it stays there for the others. If its owner removes you, you lose access to it at once, and an invitation from before then no longer lets you in.

If you delete your Account, Shared Spaces of yours pass to a remaining member. Your private Recipes disappear from them and from the Kitchens of others; public ones stay as long as somebody keeps them, and no longer bear your name. Please think of this before you make something public of which you want to be able to dispose later.

A profile can be private or open. What that changes is described in clause 3.6. It has no effect on the members of Shared Spaces, who see each other’s names and what is in the space, whatever their profiles say.

5.4 **Ownership.** What you create belongs to you. This Agreement does not change that, and you may publish your recipes, photos and texts wherever else you like. What you Import belongs to whoever owned it before. By Importing it you make a copy for your own use, and you must see to it that you may. In many countries a list of ingredients is free for all to use, while a photo, a video or a text written with care is protected. If you are not sure, keep the Recipe private and share the link to its source instead. You confirm that you have the rights that you need for whatever you put into the Services.

If several Users work on a Recipe or a list, each owns what they have added, and all of them may use the whole within the App. Settle among yourselves who may publish it elsewhere. We do not decide such questions and have no way of telling who had which idea.

We cannot judge for you whether you may Import a particular page. A Recipe that you Import is private at first, and it stays so unless you share it or make it public. Before you do that, check whether you may: many web sites say in their terms, or under a heading such as Copyright or Permissions, what others may do with their recipes.

5.5 **Moral rights.** In many countries authors have the right to be named and to object to changes that distort their work. You keep these rights. You agree, however, that we may crop and shrink pictures to fit them to a screen, shorten texts where there is no room, convert amounts, and translate Recipes by means of a program, and that we need not show your name in each of these places. Where the Law allows it, you will not hold moral rights against us for this alone. We do not pass your Content off as the work of somebody else.

## 6. The App and mobile devices
6.1 **Terms of your Device and of the store.** The maker of your Device, your network provider, and the store from which you got the App (each a **“Device Provider”**) have terms of their own, which you must also observe. This Agreement is made with us and not with them. They do not answer for the App, and need not help you with it. If their terms forbid something that this Agreement allows, you may not do it on that Device.

This can concern, for instance, what your network provider says about how much data you may use, or what a store says about refunds, about family sharing and about the age from which an app may be installed. If you lose your access to the store, you do not lose your Account with us: you can go on using it in a browser.

6.2 **Which Devices are suitable.** The App is made for phones with Android and for iPhones, in the versions that the store names. It also runs in current browsers, where some functions are missing because a browser does not allow them, such as receiving Content from other apps. We do not promise that it works on every Device, on Devices whose protections have been removed, or on those that their makers no longer look after. We may stop supporting old versions of a system, and will announce this in the App if many people are affected.

Where the App runs in a browser, anybody who uses the same browser after you can open your Kitchen as long as you are signed in. On a computer that you share with others, sign out when you have finished.

Before you change to another Device, make sure that you know how you sign in: with which e-mail address, or by way of Apple or Google. Your Kitchen is kept on our computers, and the Device only holds copies of a part of it, so that you find everything again on the new one as soon as you are signed in. Only a few things stay behind, such as timers that are running, and what you did without a connection and have not yet been connected since.

For scanning and taking photos the Device needs a camera, and for finding friends among your contacts the App needs your permission to read them. The App asks for each of these when you first use the function. If you refuse, everything else works as before.

6.3 **Copies from Apple’s App Store.** If you got the App from the App Store of Apple Inc. (**“Apple”**), the following applies as well:

(a) You may use the App only on Apple Devices that you own or control, and as the usage rules of the App Store allow; members of your family may do so too if you share purchases with them there.

(b) We alone, and not Apple, are responsible for the App, for its content and for looking after it.

(c) If the App does not meet a warranty that applies, you may tell Apple, which will refund the price that you paid for the App, if any. As far as the Law allows, Apple has no other duty on account of a warranty.

(d) We, and not Apple, deal with claims concerning the App, including those about product liability, about a breach of the Law and about the protection of consumers or privacy.

(e) If somebody claims that the App infringes their rights, we, and not Apple, will look into the claim, defend against it and settle it.

(f) You confirm that you are not in a country on which the government of the United States has laid an embargo, and that you are not on one of its lists of excluded persons.

(g) Apple and its subsidiaries may rely on this clause 6.3 and enforce it against you as beneficiaries of this Agreement.

## 7. Term, termination and notices
7.1 **Term.** This Agreement applies from the moment when you accept it until you or we end it. It has no fixed term, and nothing renews itself.

7.2 **If you want to end it.** You can stop at any time and without a reason. Delete your Account under Settings, Personal Info, Delete Account. The App asks why you are leaving, and then deletes the Account at once. Removing the App from your Device is not enough: your Account then stays. If you cannot sign in any more, write to ${operator.mail} from the address of your Account.

The deletion cannot be undone, and we keep no copy from which we could bring back single Recipes. Before you delete your Account, export what you want to keep, and tell the members of your Shared Spaces if they rely on Recipes of yours. Clause 7.6 says what happens to what you share.

If you are a consumer in the European Union or the United Kingdom, you may also withdraw from this Agreement within 14 days of accepting it, without giving a reason. Deleting your Account within that time is enough, and so is any clear statement that you send to us. As the Services are free of charge, there is nothing to be paid back on either side.

7.3 **If we want to end it.** We may end this Agreement with 60 days’ notice, for example because we discontinue the Services. We may end it at once for an important reason, above all if you have seriously broken it, if you have broken it again after a warning, or if the Law obliges us to. We choose the mildest means that is enough: a word of advice before a warning, the removal of one thing before the closing of the Account.

Before we close an Account because of a breach, we tell you what we object to and hear what you have to say, unless there is danger in delay, the breach is obvious and grave, or the Law forbids it. You can object to our decision by writing to ${operator.mail} within six months. Somebody who had no part in it will then look at it again.

7.4 **What ends and what stays.** When this Agreement ends, the Licence ends with it, and you must stop using the App. We delete your Account, as described in the Privacy Policy. If we end the Agreement with notice, you have until the end of that time to export your Recipes. If we end it at once, we send you your own Recipes on request, provided that you ask for them within 30 days and that no Law is against it.

What you owe us, or we owe you, from the time before the end is not affected by it. If you had paid for something in advance that you can no longer use because we ended the Agreement without your being to blame, we refund the part for the time that is left.

The export that the App offers gives you a Recipe as text or as a document to print. If you have so many Recipes that you cannot do this one by one, ask us for a copy of all of them before you delete your Account. The Privacy Policy says how, and within what time you receive it.

7.5 Suspension. Instead of closing an Account we may block it for a time, in whole or in part, if we have reason to believe that it is being misused, that somebody else has got into it, or that it endangers the Services. We tell you the reason, unless that would harm an investigation, and lift the block as soon as the matter has been cleared up.

A blocked Account is not deleted. Its holder cannot sign in while it is blocked, its Public Content stays visible unless we remove it under clause 5.2, and the members of Shared Spaces go on working there. If we have blocked an Account by mistake, we say so and lift the block at once. You may object to a block in the same way as to the closing of an Account.

7.6 Shared Spaces. If you share a folder, a grocery list or a meal plan of yours with others and your Account ends, it passes to one of the remaining members, first to one who may already manage it. The items that you put on the lists of others stay there without your name, and so do public Recipes of yours in their folders. Your private Recipes go with your Account. If others are to keep one of them, send them an export before you leave.

7.7 Creators. If a Creator’s Account ends, the Creator Page disappears with it. The rights of Users who have already saved Recipes from it are set out in the Creator Contract.

7.8 Changes to the Services. We may change functions, replace them or give them up. If we give up something on which many people rely, we announce it in the App at least 30 days earlier, unless safety or the Law forces us to act more quickly. If we give up the Services altogether, we tell you at least 60 days before, and the App will let you take your Recipes with you.

We may also interrupt the Services for short times in order to maintain them, and we announce longer interruptions in the App where we can. During an interruption you may be unable to open, change or Import Recipes. Some of what you do meanwhile is sent when the interruption is over, and the rest may have to be entered again.

7.9 Form of the notice. To end this Agreement, we write to the e-mail address of your Account. Deleting the Account is notice enough from you. A letter or an e-mail to us has the same effect if it shows beyond doubt which Account is meant.

7.10 Coming back. If you ended the Agreement yourself, you are welcome to open a new Account later. What was in the old one cannot be brought back. If we closed your Account because you broke this Agreement, you may open a new one only with our permission.

## 8. Warranty, liability, indemnification and release
8.1 **What we do not promise.** We take care in making the App and mend faults as quickly as we can. Beyond that, we provide the Services as they are and as they are available. As far as the Law allows, we do not promise that they are always within reach, free of errors or fit for a particular purpose, that an Import succeeds, that figures on cost, nutrition and conversion are right, or that a dish turns out well. Keep a copy of Recipes that cannot be replaced: the App can export them, and you should keep the original of whatever you scan. If you are a consumer, you have rights by Law if a digital service is faulty. This clause does not touch them.

If the Services have a fault, tell us, so that we can mend it. If you are a consumer and we do not do so within a reasonable time, you may end this Agreement, and you have whatever further rights the Law gives you. Where the Law gives consumers a right to updates, we provide those that are needed to keep the App safe and in keeping with what we agreed on, for as long as you may reasonably expect.

The web pages from which you Import can change, disappear or be closed to programs at any time. An Import that worked yesterday may therefore fail today, without anything having changed in the App. The Recipe that you have already saved is not affected by this. If an Import fails or leaves something out, you can complete the Recipe by hand, or add it from a text or a photo instead.

8.2 **How far we are liable.** We are liable without limit for harm to life, body or health that we have caused by negligence or on purpose, for any other harm that we have caused on purpose or by gross negligence, for fraud, and wherever the Law does not allow liability to be limited. In all other cases, and as far as the Law allows:

(a) we are liable only if we have broken a duty without which the Agreement would make no sense, and only for such harm as can typically be expected to follow;

(b) we are not liable for lost profit, lost business or the loss of Content that you could have exported;

(c) we are not liable for what other Users, Creators, web sites, networks or shops do;

(d) all our liability together is limited to what you have paid us in the twelve months before the event, or to 100 euros, if that is more.

These limits do not apply to claims under Laws on product liability, nor to a guarantee that we have expressly given. The same limits protect the people who work for us. They take into account that the Services are free of charge at present.

You, too, must do what is reasonable to keep harm small, for example by telling us of a fault soon, by changing a password that has become known, or by not eating a dish that you have reason to believe is unsafe. Claims against us become barred by time as the Law provides; this Agreement does not shorten those periods for consumers.

8.3 **If others make claims against us because of you.** If somebody makes a claim against us, or against people who work for us (**“Protected Persons”**), because you have broken this Agreement, the Law, or the rights of others through your Content, you must compensate the Protected Persons for what the claim costs them, including reasonable costs of their defence. This does not apply as far as you are not to blame. We tell you of such a claim without delay, let you have a say in the defence, and do not admit or settle anything at your expense without having asked you. If you use the Services as a consumer, you owe no more than the Law would have you pay without this clause.

This clause is meant for cases such as the publication of a whole cookbook that belongs to somebody else. It is not meant for the honest mistake of somebody who shares a recipe with a friend, and we will not use it in that way.

8.4 **Disputes among Users.** If you have a dispute with another User, a Creator, or a shop to which you sent a list, settle it with them. As far as the Law allows, you release us and the Protected Persons from claims that arise from such a dispute, whether you know of them yet or not, unless we have contributed to the harm through our own fault. You may still ask us for help, and we will do what is reasonable, such as passing on a message or removing Content that breaks this Agreement.

This also concerns agreements that you make with people whom you have met through the App. We do not check who Users are, and we are not a party to what they agree on among themselves.

## 9. Settling disputes
9.1 **Governing law.** The laws of ${operator.law} apply to this Agreement and to everything that arises from it. If you are a consumer, you also keep the protection that the Law of the country in which you live gives you and that cannot be changed by contract.

9.2 **Mediation first.** If we cannot settle a disagreement about this Agreement (**“Dispute”**) by talking, we first try to settle it with the help of a neutral person who leads the talks but decides nothing (**“Mediator”**). The talks can be held by video. They are confidential: neither party may use in court what the other has said or offered in them. We pay the Mediator if you are a consumer; otherwise each party bears half.

The mediation is held in English, unless the parties agree on another language. It ends when the parties have come to an agreement, when one of them declares that it has no further hope of one, or when 60 days have passed. An agreement is written down and signed by both, and binds them from then on like any other contract.

9.3 **What counts as a Dispute.** Every difference of opinion about whether this Agreement applies, what it means, whether it has been kept and what follows if it has not, is a Dispute. These are not, and either party may go straight to court with them:

(a) claims that have to be secured quickly, for instance by an injunction;

(b) claims that would become barred by time during the talks;

(c) claims about intellectual property;

(d) claims that a court for small claims can decide.

A complaint about the App, a wish for a new function or a report about another User is not a Dispute. For these there is Contact Us in the Settings, and you need not keep to any form or time.

9.4 **Choosing the Mediator.** Whoever wants mediation proposes at least two people who are trained for it and have no ties to either party. The other party chooses one of them within 14 days, or proposes others. If the parties have not agreed on anybody after 30 days, either may ask a recognised institution for mediation in ${operator.law} to name a person, and both accept that choice unless there is a reason to doubt that the person is neutral.

9.5 **Before you make a claim.** Please write to us before you turn to a Mediator or a court. Tell us at ${operator.mail} what happened, when, what you would like us to do, and how we can reach you. We do the same at the address of your Account if we have a claim against you. Each party then has 30 days to answer and to look for a solution. If there is none after that time, or if mediation has not led to one within 60 days of its beginning, either party may go to court. The courts at our seat have jurisdiction, unless you are a consumer: then you may also sue us where you live, and we may sue you only there. You may turn to a body for consumer disputes in your country as well, but we are not obliged to take part in its proceedings unless the Law says so.

You can make a claim only for yourself, or for somebody whom you are allowed to represent. Where the Law gives associations or groups of consumers the right to sue together, this Agreement does not take it from them. While the parties are talking under this section, the time within which a claim must be made stands still, as far as the Law allows this to be agreed.

## 10. Miscellaneous
10.1 **Assignment.** You may not pass this Agreement, or rights under it, on to somebody else without our written consent. We may pass it on to a company that takes over the Services, if that company takes on our duties as well. We will tell you at least 30 days before, and you can delete your Account if you do not want to have the other company as your partner.

If we pass the Agreement on, your Recipes and your settings go with it, so that you need not do anything if you want to stay. The other company has to keep to the Privacy Policy under which we collected your information.

10.2 **Severability.** If a clause or a part of one is invalid or cannot be enforced, the rest continues to apply. What the Law provides takes the place of the invalid part. If the Law provides nothing, the place is taken by whatever valid rule comes closest to what the parties wanted to achieve.

10.3 **Waiver.** If one of us does not insist on a right once, or waits before using it, the right is not lost by that. Somebody who wants to give up a right must say so in writing, and then gives it up for that one case only.

10.4 **Survival.** When this Agreement has ended, those clauses go on applying that are meant to: section 4, clause 5.3 on Content that others have saved, clause 7.4, and sections 8, 9 and 10. Claims that had already arisen remain as well.

10.5 **Contact information.** You can reach us at ${operator.mail}, and by post at ${operator.name}, ${operator.address}. For help with the App, use Contact Us in the Settings. If you report a fault, please add the version of the App, which stands there under About Us.

We answer in English, and as quickly as we can. Please do not send us passwords, codes or copies of identity papers, unless we have asked you for the latter because we cannot otherwise tell who you are.

10.6 **Notices.** We send notices under this Agreement to the e-mail address of your Account or show them in the App. An e-mail counts as received on the day after it was sent, unless we learn that it has not arrived. You send notices to the addresses in clause 10.5. Please see to it that the address of your Account is one whose mail you read.

If you change your e-mail address and forget to tell us, a notice that we send to the old one counts as received all the same, unless we knew that it was out of use. This is one more reason to keep the address of your Account up to date.

10.7 **Force majeure.** Neither party is liable for failing to do something because of an event that it could neither foresee nor prevent with reasonable effort, such as a natural disaster, war, an epidemic, a strike, a failure of the power supply or of the networks, or an act of a public authority (**“Force Majeure Event”**). It must tell the other party of the event, keep its consequences small and go on as soon as possible. If the event lasts longer than 60 days, either party may end the Agreement.

A failure of a company whose services we use counts as such an event only if that company, too, could neither foresee nor prevent it. You do not owe anything for a time in which the Services cannot be used.

10.8 **Entire agreement.** This Agreement contains everything that you and we have agreed on about the use of the Services. What was said, written or advertised before is not part of it, unless we intended to deceive you by it or the Law makes it part of the contract. Special terms that we show you with a particular function apply to that function in addition.

If this Agreement and the Creator Contract contradict one another, this Agreement applies between you and us, and the Creator Contract between the User and the Creator. Texts in the App that explain a function, and our help pages, are there to make things clear; they neither add to your duties nor take anything from your rights.

10.9 **Admissibility.** A printed copy of this Agreement, or of a notice that was given electronically, may be used in proceedings in the same way as other business records that were made and kept on paper from the start.

10.10 **Headings.** Headings and captions are there to help you find something. They do not change what a clause means.

10.11 **No application of the UN Convention.** The United Nations Convention on Contracts for the International Sale of Goods does not apply to this Agreement.

10.12 **Successors.** This Agreement binds and benefits the parties and those who lawfully take their place, such as heirs, guardians and legal successors. If a User dies, close relatives may ask us for the Recipes in that person’s Kitchen. We hand them over if we are shown that they are entitled to them, and delete the Account afterwards if they wish.

10.13 **Changes to these terms.** We may change this Agreement in the way that the introduction describes. A notice of a change says what is different and from when. The date at the top shows which version you are reading, and we send you earlier versions on request. A change never applies to a Dispute of which one of us had already told the other, and it never takes a right away from you afterwards that you had already earned. Nobody but us can change these terms, and our staff cannot do so by word of mouth.

If we correct a spelling mistake, a reference or an address without changing what a clause means, we need not announce it.

10.14 **Time.** Where this Agreement names a time within which something must be done, that time matters and must be kept. If its last day is a Saturday, a Sunday or a public holiday in the place of the person who must act, the next working day is enough.
`;
