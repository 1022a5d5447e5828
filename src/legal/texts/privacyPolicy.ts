/*
 * Builds the privacy policy as one marked string around the operator's details. Its head is four
 * `> ` lines without a `# ` title, so the first section heading follows the head directly, at a
 * distance of 28. The 21 main sections have the form `## N. `, while numbers such as 6.2 in
 * headings and 12.1 in bold lines count as clauses that start at 1 within their section. Lines
 * that begin with `•` or `- ` are body text; the rows marked `* ` in section 10 are the ones that
 * become bullet blocks.
 */
import { settings } from '#/platform/settings';

/**
 * Filled in once at load, like the contract, but with two more fields: the representatives for the
 * European Union and the United Kingdom, each used in section 2. A missing field would appear as
 * the word `undefined`, which `documents.test.ts` rejects. Some facts stand in two places and have
 * to change together, such as the seven days of an invitation in 6.10 and in section 17. The words
 * in round brackets after a link, `creatorContract` and `cookieNotice`, must be members of
 * `LinkTarget`, and a bold passage must close on the line where it opens.
 */
const { operator } = settings;

// One line is one paragraph. `../blocks.ts` tells what the marks mean.
export const privacyPolicy = `
> ${operator.name}
> (“Tavo”, “the Company”, “we”, “us” and “our”)
> PRIVACY POLICY
> Last updated: December 28, 2026

## 1. Our commitment to your privacy
Tavo is an app for collecting recipes, cooking from them and sharing them with friends. It cannot do that without knowing some things about you: which recipes are yours, whom you share a shopping list with, where to send the code with which you sign in. This policy says what those things are, why we need each of them, who else comes to see them, and what you can do about it.

We collect what a feature needs and say so here. We do not sell your personal information, we show no advertising in the App, and we do not let others use what you save in your kitchen to advertise to you.

We have written this policy to comply with the General Data Protection Regulation of the European Union, with the data protection law of the United Kingdom, with the California Consumer Privacy Act, and with the privacy laws of ${operator.law}, where we are established. Where the law of the place in which you live gives you more than this policy does, you have those rights too.

When we change this policy, the date at its top changes with it. Section 18 says how you hear of changes that matter.

You can use most of Tavo without telling us much. A username and a way to sign in are enough. Everything else, from your photo to your calorie goal, is an offer that you may pass by.

Three sections answer the questions that people ask most: section 6.13 lists what we use your information for and on which legal basis, section 8 who receives it, and section 14 how you can see, correct and delete it.

## 2. Who we are
Tavo is made and run by ${operator.name}, ${operator.address}. In this policy, “**Tavo**”, “**the Company**”, “**we**”, “**us**” and “**our**” all mean that company. “Tavo” is also the name under which the App is offered. The App reads recipes from links, photos and text, keeps them in a kitchen of your own, and lets you share folders, grocery lists, photos of dishes and reviews with other people.

For people in the European Economic Area, the United Kingdom and Switzerland, we are the controller of the personal information described here. That means that we decide what it is used for, and that we answer to you for it, also where another company handles it on our behalf.

**Our representative in the European Union**
If you live in the European Economic Area, you may turn to our representative under Article 27 of the GDPR instead of to us:
- by post or e-mail: ${operator.euRepresentative}
- please name Tavo, and the e-mail address of your account if you have one

**Our representative in the United Kingdom**
If you live in the United Kingdom, you may turn to our representative under Article 27 of the UK GDPR:
- by post or e-mail: ${operator.ukRepresentative}
- please name Tavo, and the e-mail address of your account if you have one

You can always write to us directly. Questions about privacy reach the people who can answer them at ${operator.mail}, or by post at the address above.

When you share something with others, they too decide what happens to it. If you use Tavo for your business, for instance as a creator who collects the addresses of guests in a recipe’s notes, you are the controller of that information, and have to see to it that you may keep it.

## 3. Key definitions
Some words have a particular meaning in this policy. They mean the same whether or not they begin with a capital letter.

“**Account**” means the record under which you sign in to Tavo, with everything that belongs to it.

“**App**” means the Tavo application for phones, and the same application where it runs in a browser.

“**Content**” means what people put into Tavo: recipes, photos, videos, notes, reviews, folders, lists and the texts of their profiles.

“**Controller**” means whoever decides why and how personal information is used. A “**Processor**” handles it for the controller and on the controller’s instructions.

“**Creator**” means a person who publishes recipes on a page of their own in Tavo, in the meaning that the [Creator Contract](creatorContract) gives to the word.

“**Device**” means the phone, tablet or computer on which you use the App.

“**GDPR**” means Regulation (EU) 2016/679. “**UK GDPR**” means the same regulation as it forms part of the law of the United Kingdom.

“**Kitchen**” means the collection of recipes that you keep in Tavo.

“**Personal Information**” has the meaning given in section 5.

“**Plate**” means a photo of a dish that you cooked and posted in Tavo, with or without the recipe it was made from.

“**Recipe**” means a recipe as Tavo keeps it: its name, pictures, ingredients, directions and notes, the figures worked out from them, and the address it came from.

“**Services**” means the App, our web pages, and the computers of ours that they talk to.

“**User**” and “**you**” mean anybody who uses the Services, with or without an account.

## 4. Where this policy applies
This policy applies to the App on every device, to the web pages that the App opens for help, and to your letters to us. It applies from the moment you first open the App, before you have an account.

It does not apply to what other companies do on their own account. When you import a recipe from a social network, when you read a web page in Tavo’s browser, or when you send a grocery list to a delivery shop, you are also a visitor of that network, page or shop, and its own policy says what happens there. Section 12 names the companies whose services are built into the App.

Nor does it apply to what the people with whom you share do with what they see. Somebody who can open your folder can also write down a recipe from it.

You may come across links in recipes, on creators’ pages and in notes of other users. Before you enter anything on a page to which such a link leads, look at its address. The pages of ours to which the App leads are few: the help pages, a recipe on which you can try out how a page is saved, and the cookie notice.

## 5. What personal information is
“**Personal Information**” is any information about a person who is identified by it, or who could be, by us or by somebody else with reasonable effort. Your e-mail address is personal information. So is a list of the recipes that you saved, as long as it hangs on your account, and so is the number by which your phone can be told from others.

Some information is more delicate than the rest, because it can say something about health or belief. A diet or a calorie goal may do that. You tell us about these only if you want to, and you can change them at any time under Settings, Your Preferences. If you want them removed altogether, write to us. We use them for nothing but what you see in the App, such as the share of your daily goal that a portion makes up.

A recipe by itself is rarely personal information. It becomes so through what surrounds it: who saved it, when, and with which note in the margin. We treat everything in your kitchen as personal information, so that nobody has to draw that line in each single case.

## 6. Information that we collect
**6.1 What you give us, and what comes with using the App**
When you register, we receive your e-mail address and, depending on how you sign in, a password or your name. You then choose a username. It is shown to other people, so it need not say who you are. A photo, a name, a few words about yourself and a picture for the top of your profile are up to you.

Tavo is not meant for children under 13, nor for anybody younger than the age at which the law of their country lets them agree to such a service by themselves, unless a parent or guardian agrees for them. We do not knowingly collect information from younger children. If you believe that a child has an account without that agreement, write to ${operator.mail} and we will delete it.

The App never asks your phone where you are. It reads the region, the language and the time zone that are set on the phone, in order to show prices in your currency, to speak your language and to find shops that deliver to you. Like every service on the internet, our computers also see the network address from which you reach them, from which a rough location can be told. We do not use it for that, but the analytics service in section 12.4, which sees it too, can note which town or region it belongs to.

While you use the App, it reports which screens are opened and which features are used, with the version of the App and the kind of device. We add these reports up to learn, for instance, how many people who start an import see it through. Once they are added up, they no longer say anything about you.

Some information reaches us from others. If you sign in with Google or Apple, they tell us the details named in section 6.2. Another user may invite you to a folder or a list, or enter the referral code that you gave them. If a link brought you to the App, the service that follows such links may tell us which one it was. And when you import a recipe, the page that it comes from often names its author; we keep that name with the recipe, so that credit goes where it belongs.

If you write to us, we keep your letter and our answer for as long as we need them to help you. We write to you on our own account in two cases:
• when we must, for example to send a sign-in code or to tell you of a change to these documents;
• when you have left notifications switched on, as section 6.4 describes.

In short, we use what we collect to run the features that you use, to keep accounts safe, to find and mend faults, to decide what to build next, and to meet our duties under the law. The rest of this section goes through the kinds of information one by one.

## 6.2 Signing up with Apple or Google
If you choose to sign in with an Apple or Google account, that company confirms to us who you are and passes on your e-mail address, the name on the account and an identifier that it uses for you with us alone. Apple lets you hide your address; we then receive a forwarding address instead. We never see the password of that account, and we get no access to your mail, contacts, photos or calendar there. You can end the connection in the settings of your Apple or Google account; your Tavo account stays, and you can go on signing in with a code that we send to your e-mail address.

If you used the same e-mail address before, in order to sign in with a password or a code, you reach the same account either way. If you hide your address from us by means of Apple, friends who look for you by your usual address will not find you.

## 6.3 E-mail address and password
If you sign up with an e-mail address and a password, we use the address to recognise you when you come back and to send you a link when you have forgotten the password. The password itself is kept by the sign-in service of Google Firebase in a form from which it cannot be read back. You can also sign in without a password, with a six-digit code that we send to your address and that soon expires. The App remembers on your phone which address you last used, so that it can offer it to you the next time.

We do not keep the code itself, but only a value by which we can check whether the right one was entered. After several wrong attempts it no longer works, and you can ask for a new one. How many codes we send to an address within a certain time is limited, so that nobody can flood your mailbox.

## 6.4 Notifications by e-mail and on your phone
We can write to you when there is something new in the App, or to show you how something is done. Under Settings, Notifications, there is a switch for e-mails and one for notifications on your phone. For the latter, your phone asks your permission first and then gives the App an address, called a push token, to which notifications can be sent. When you switch them off, the service that sends them deletes that token. The switches hold for your account, while the permission belongs to the phone, so you may have to give it again on a new one. Mails that belong to the running of your account, such as sign-in codes, arrive all the same.

A notification on a locked phone can be read by whoever is looking at it. If you do not want that, your phone has a setting that hides the text until you unlock it. The inbox in the App is something else: it tells you who follows you and who invites you, and can be seen only by you.

## 6.5 Time zone, tags and other choices
When you begin, the App asks a few questions: where you usually find recipes, whom you share them with, what you want from Tavo, and your age group. You can also enter the referral code of a friend. Later you can add diets, a daily calorie goal, the units in which you measure and the country whose prices you want to see. We keep your answers with your account, except for whom you share recipes with, which stays on your phone and is forgotten when you have finished. They decide, for instance, which way of importing you are shown first, and in which units you read a recipe. Your time zone is sent when you ask which shops deliver to you, and with the reports described in section 6.7. You can change your diet, your calorie goal, your units, your country and your language under Settings, Your Preferences. If you want one of the other answers changed or removed, write to us.

Your age group tells us which broad group you belong to, not how old you are. We do not ask for your date of birth, and we do not show your answers to other users. The services in sections 12.4 and 12.5 receive it too, together with where you find recipes, what you want from Tavo, whether you entered a referral code and whether you allowed notifications, so that we can see whom the App suits.

## 6.6 Information about creators
If you write to us to apply for a creator page, or run one, we also keep:
• what you wrote in your application, which can include an e-mail address, a telephone number and a web site;
• the name, username, pictures, colour and description of your page, and the links on it;
• the recipes and folders that you publish there, and the order in which they appear;
• who follows the page, and how many people do.
The page and everything on it can be seen by all users. Your application is seen only by those who decide on it.

## 6.7 How you use the App
Each account has an identifier, a row of letters and digits that means nothing outside Tavo. It stands beside everything that belongs to the account. Reports of how the App is used carry it too once you are signed in, together with the time, the version of the App, the name of the screen or feature, and on Android phones the identifier that the system gives to our App on that phone. Until you sign in, these reports go by a random identifier that was made up on your phone. The App also measures how long screens stay open and how long you use it at a time. It reports both, and also how many visits there have been and how long they last on average, which it works out on your phone.

With these reports we answer questions such as these: Do people find the button with which a recipe is imported? Does a new version crash more often than the last? Is a function still used by anybody? We look at the reports of a single account only if its holder has asked us for help, or if there are signs of abuse.

## 6.8 Recipes and how they reach us
Most of what we keep for you is in your kitchen:
• The recipes in your kitchen, with their pictures and videos, ingredients, directions, notes and nutrition.
• Links that you paste or share to the App from other apps. We open the page behind the link and read the recipe from it; we keep the address with the recipe, so that you can go back to where it came from.
• Posts on social networks whose links you import. We read what the post shows to everybody, such as its caption, picture and author’s name.
• Recipes that you write by hand, with every change that you save. The earlier states are kept, so that a recipe can be restored.
• Text that you paste. It is turned into a recipe and is not used for anything else.
• Photos of printed or handwritten recipes, from your camera or your photo library. We read the text from them and keep the photo with the recipe.
• Pages that you visit in the browser inside the App. They load directly from their web sites.
To find out whether there is a recipe on a page that looks like one, the App sends us its address. We keep that address only if you press Save.
• Links on your clipboard. When you open the App, it looks whether you have just copied the address of a web page, and offers to import it.
The look happens on your phone. We receive the address only if you accept the offer.
• Folders, with their names, covers and recipes, and the people with whom you share them.
• Estimates that we work out from a recipe, such as its cost, its nutrition or how sweet or spicy it is, and translations that you ask for.
• Reports that you send when a recipe was read wrongly, with what you wrote in them.

A recipe that you import is private at first. You decide whether others may see it. When you put it into a folder that you share, the members of that folder can see it as well, and if you make it public, everybody can. Whoever has saved it by then keeps it, also when you take it out of the folder, delete it or make it private again. When you share the link to a private recipe of yours, it becomes public, because nobody could open it otherwise. A note that you write on a recipe of your own belongs to it and can be read by whoever sees the recipe, so do not put anything confidential there. A translation that you ask for is kept with the recipe as well, so that the next person who reads it in that language need not wait.

## 6.9 Photos and videos
You can add photos and videos to recipes, folders, plates, reviews and your profile. The App asks for access to your camera or your photos when you first want to use them, and uploads only what you choose. Smaller copies are made of your pictures, so that they load quickly. A picture can show more than a dish: think of faces, addresses and children in the background before you post one. Who can see it depends on where it stands. A photo in a private recipe is for you and the people with whom you share that recipe. Your profile photo can be seen by every user.

Photos can contain hidden details, such as the place at which they were taken. The App takes them out of what it uploads, so that a picture of your dinner does not tell others where you live. The photo on your phone keeps them. A picture that you added with an earlier version of the App may still contain them until you replace it.

## 6.10 What you do with others
Tavo also keeps what ties you to other people:
• whom you follow, who follows you, and who of them are therefore your friends;
• plates that you post, with the recipe that you cooked, if you name it;
• likes that you give and receive;
• reviews with their stars, words and photos, and reports about reviews that somebody finds unfitting;
• grocery lists and their items, with who added them and whether they have been ticked off;
• meal plans that you keep with others;
• invitations, which end after seven days, and the notifications that come with them;
• referral codes: your own, and that of the person who brought you here;
• scrambled addresses from your contacts, if you look for friends among them. Your phone turns each e-mail address into a digest, a text from which the address cannot simply be read, and sends only those digests. We compare them with the digests of our users’ addresses and do not keep them. Names and addresses stay on your phone.

## 6.11 What you buy
The App itself sells nothing at present and never asks for your card number. What touches on money is this:
• the country whose prices you want to see, and the estimated cost of your recipes there;
• cheaper versions of recipes that you saved, and the sum that they may have saved you;
• the items of a grocery list that you send to a delivery shop, with their amounts and the name of the list;
• which shop you chose. Your order, your address and your payment are between you and the shop, and we do not learn of them;
• that you got the App from an app store. The store does not tell us who you are;
• for creators, the state of rewards and payouts, if we come to offer them. We would ask for the details of an account only then, and tell you who handles them.

## 6.12 Messages to customer support
You can reach us by mail from the App, or through a chat where the App offers one. We then see what you write, your name and your e-mail address, and which account you use, so that you need not explain that to us. If we cannot find out otherwise why something goes wrong, an administrator can look at the App as you see it. In such a session nothing of yours can be changed, and we record who opened it, when, and the reason given. If you delete your account, we ask why you leave. Our own database keeps the reason without your name or anything else that leads back to you. It is also reported once as an event of the kind that section 11 describes, under the identifier that your account had, so please do not name yourself or others in it.

Please leave out of your letters what has nothing to do with the question. If you send us a picture of your screen, look at it first: there may be more on it than the fault that you want to show us.

## 6.13 Why we may use your information
The GDPR asks for a legal basis for each purpose. These are ours.

**To provide your account and your kitchen**
Information: registration data, profile, recipes, folders, lists, photos.
Legal basis: our contract with you, which is the Terms of Service.

**To read, translate and cost recipes**
Information: links, texts and photos that you import, your language and your country for prices.
Legal basis: our contract with you.

**To let you share with others**
Information: profile, follows, plates, likes, reviews, invitations, digests of contacts.
Legal basis: our contract with you; for your contacts, your consent, which you give when your phone asks for it.

**To fit the App to you**
Information: answers to the first questions, preferences, what you save and cook.
Legal basis: our contract with you; for diets and calorie goals, your explicit consent, which you give by entering them.

**To keep the Services safe and working**
Information: identifiers, network address, reports of crashes and faults.
Legal basis: our legitimate interest in a service that works and is not abused.

**To learn what works in the App**
Information: use of screens and features, answers to the first questions, device identifiers.
Legal basis: our legitimate interest in improving the App.

**To see how people find us**
Information: the link or campaign that led to an installation, the time of sign-up.
Legal basis: our legitimate interest in knowing which of our efforts are worth while.

**To send you news**
Information: name, e-mail address, push token, language, use of the App.
Legal basis: your consent, or our legitimate interest where the law lets us write to people who use our service.

**To meet legal duties**
Information: whatever the duty concerns, and no more.
Legal basis: the law that lays the duty on us, and our legitimate interest in defending claims.

## 7. Information that is not about you
Much of what we look at says nothing about anybody in particular: how many recipes were imported this week, how often a certain web site could not be read, what a cup of flour costs. We may use and publish such figures freely.

We do not try to find out whom such figures came from. If we ever join them with something that points to you, we treat the whole as personal information again.

The recipe database contains facts that belong to no person, such as the usual price or the nutrients of an ingredient. They are not personal information, even if we first met an ingredient in one of your recipes.

Other figures count people without naming them, such as the average of the stars that a recipe has received, which the App shows. When somebody deletes their account, what they contributed is taken out of them.

## 8. Who receives your information, and where it is kept
We pass personal information on only as follows:
• To other users, as far as you let them see it. Every user can see your name, your username, your photo, the picture and the words on your profile, and who follows whom.
Your plates, your reviews and your taste profile can be seen too, unless you make your profile private under Settings, Privacy. Then they are shown only to people who follow you and whom you follow back. A review of a private recipe is shown only to its author and to those who can open the recipe.
• To the members of folders, grocery lists and meal plans that you share. They see what is in them and who else is a member.
• To anybody who has a link that you shared. A link to a recipe or folder can be passed on.
• To companies that work for us. They store data, deliver messages, or report on faults and use, and may use what they receive only for that. Section 12 names them.
• To a delivery shop, when you send a grocery list there. It receives the items, their amounts and the name of the list, not your own name.
• To authorities and courts, when the law obliges us. We check whether the request is lawful, hand over no more than it covers, and tell you of it unless the law forbids that.
• To a successor, if the company or the App is sold or merged. You would be told beforehand, and this policy would go on to apply to what was collected under it.
• To others, when you ask us to.

Our database, files and sign-in service run on Google’s cloud. Google and the other companies in section 12 have computers in the United States, in the European Union and elsewhere, so your information may be processed outside the country in which you live. Where the law of your country asks for safeguards in such a case, we rely on a decision that the other country protects personal information well enough, or on the standard contract clauses that the European Commission and the United Kingdom have approved. Write to us if you want a copy. If such a decision or contract is declared invalid, we look for another safeguard, or stop passing on the information concerned.

We agree in writing with each company that works for us what it may do with the information, how it must protect it, and that it deletes it when our work together ends. It may call in another company only if that one is bound in the same way. If we change one of them for another, section 12 changes too.

Your friends, that is, the people who follow you and whom you follow back, can also see which public recipes are in your kitchen. They cannot open your private ones, and nobody else learns from us what you have saved.

## 9. Your consent
In many cases we do not need your consent, because we could not do what you ask of us without using your information. Where we do need it, we ask at the moment when it matters: before the App opens your camera, reads your contacts or sends notifications, it is your phone that asks, and the App works without them. You then have to do without the feature in question, but nothing else changes.

Consent counts only if you know what you agree to. That is what this policy is for. If something in it is unclear, ask us before you agree.

You can take back a consent at any time, as easily as you gave it. Section 19 says how. What was done before remains lawful.

Where you have to consent to several things, you can agree to one and refuse another. Your phone keeps what you have allowed, and shows it in its settings.

If you give us information about somebody else, for example by inviting a friend or by posting a photo in which they can be recognised, make sure that they do not mind.

Children cannot give their consent by themselves where the law requires that of their parents. In that case we rely on the consent of the parent or guardian, who can withdraw it for the child at any time.

## 10. When we may act without consent
There are situations in which the law lets us collect, use or keep personal information without asking, because asking would be impossible or would defeat the purpose. We use these exceptions sparingly, and we note why whenever we do.

They concern the following cases:
* somebody’s life, health or safety is in danger, and the information can help;
* there are good grounds to believe that the law or our Terms of Service are being broken, and asking would put the inquiry at risk;
* a court, an authority or a law requires it;
* the information is public already, and the law allows its use.

## 11. Analytics, cookies and marketing
We want to know whether Tavo does what it should. The App therefore reports events to an analytics service. Typical events are:
• the App was opened, or a session has ended, and how long it lasted;
• a screen was viewed;
• somebody signed up, signed in or signed out, and by which method;
• an import was begun or handed over, and from which kind of source;
• a recipe was opened, shared or reviewed;
• a feature was used, such as a timer, a translation or a cheaper version;
• your username or your age group could not be saved, and why.
These events say that something happened. Some of them name the recipe, the folder or the creator that it happened with. They do not contain your directions, notes, reviews or messages. What they can contain in words is the name of a recipe that you open, also of one that you wrote yourself, the line of an ingredient for which you choose or refuse a cheaper one, the username that you wanted if it could not be saved, the reason that you give when you delete your account, and the reason that you choose when you report a review.

The analytics service can also record how a screen is used, as a sequence of pictures in which photos and text fields are covered. It helps us to see where people get stuck. The fault service does the same for a small part of all sessions, and for some of those in which a fault occurs, with all texts and pictures covered.

If you do not want your use of the App to be reported, you can object at any time, as sections 14 and 19 describe. While an administrator looks at the App as you see it, what they do is not counted as yours; it may only be noted once that your account was opened on their device.

**Tracking technologies**
An app has no need of cookies. These are the means that do similar work in ours:
• entries in the App’s own storage on your phone, for instance that you are signed in, or copies of the recipes that you opened last;
• an identifier for this installation of the App, and the Android identifier described in section 6.7;
• the push token, which also shows that the App has been removed when it stops working;
• links that tell, when they are opened, which campaign they belong to.
The App does not read the advertising identifier of your phone for purposes of its own, and it contains no advertising. We tell the service that follows campaign links that you have not agreed to the use of your data for advertising. Section 12.6 says what that service receives.

Our web pages set no cookies. How cookies and similar means are used, there and in the App, is set out in our [Cookie Notice](cookieNotice).

We send news about Tavo in two ways:
• by e-mail, where each message has a link with which to unsubscribe;
• by notifications on your phone.
You can switch both off under Settings, Notifications, without giving a reason and without any loss.

From time to time we choose whom a message is of use to: somebody who has not imported anything yet may get a hint how it is done, and somebody who shares a list may hear that lists can now do something new. We use the events named above for this, and not the contents of your kitchen. We do not pass your address on to others so that they can write to you.

## 12. Services of other companies
The following companies provide services that are built into the App. Not every version of the App uses all of them: a service for which a version has not been set up receives nothing.

**12.1 Google**
We use Google Firebase, a service of Google LLC and Google Ireland Limited, for the basic work of the App:
• Authentication keeps your sign-in details;
• Cloud Firestore keeps your recipes, lists and profile;
• Cloud Storage keeps your pictures;
• Cloud Functions carries out requests such as sending a code;
• Remote Config tells the App which features are switched on.
Google also delivers notifications to Android phones, and provides the document scanner with which they photograph recipes. The scanner works on the phone: Google learns from it how well it runs, and not what you photograph. Google also lets you sign in with a Google account if you want to, and answers the searches that you type into the browser inside the App, which it sees as it would from any other browser.

**12.2 Apple**
Apple Inc. lets you sign in with an Apple account if you want to, and delivers notifications to iPhones. It receives the content of each notification for that purpose.

**12.3 Sentry**
When the App crashes or meets a fault, it sends a report to Sentry, a service of Functional Software, Inc. The report says what went wrong and in which part of the App, and names the device, the system and the account, with its name and e-mail address, so that we can tell you when it has been mended. With it come short notes that the App has made of its own latest steps, such as a request that was not answered. A small share of sessions is also measured for speed. The recordings of screens that section 11 mentions for the fault service are kept there too. Sentry’s own rules can be read at sentry.io/privacy.

**12.4 PostHog**
The events described in section 11 go to PostHog, a service of PostHog, Inc. They carry the identifier of your account. Your e-mail address, your name, your language, whether you want notifications, and the answers named in section 6.5 are stored beside them, so that we can find the events when you ask us about them, and compare how different people use the App. The recordings of screens that section 11 mentions are kept there too. PostHog’s own rules can be read at posthog.com/privacy.

**12.5 Customer.io**
Customer.io, a service of Peaberry Software, Inc., sends our e-mails with news and the notifications on your phone. It receives your name, e-mail address, language and push token, your choice whether you want notifications and e-mails, and the events of section 11, by which we decide which message is of use to whom.

**12.6 AppsFlyer**
AppsFlyer Ltd. tells us which link or campaign led to an installation, opens the right page of the App when you follow such a link, and notices when the App is removed. It receives the identifier of your account, the time and the method of your sign-up, the push token, your network address, and technical details of your device. Among the latter can be the advertising identifier, if your phone gives it out; you can reset it or switch it off in the settings of your phone.

**12.7 Intercom**
Where the App offers a support chat, it is run by Intercom, Inc. The company receives the identifier of your account, your name and your e-mail address when you sign in, and whatever you write in the chat. If you would rather not use the chat, write us an e-mail instead.

Social networks and web sites from which you import recipes are not partners of ours. They do not learn from us who imported what. When you open an original post or page from a recipe, your phone connects to them directly, and they see your visit as they would see any other.

## 13. Decisions made by computers
Much in Tavo is worked out automatically. A program reads the recipe from a page, a photo or a text. Another estimates what it costs and how it tastes. From the recipes that you save, your taste profile is formed, and from how much people post, suggestions of whom you might follow. These results can be wrong, and none of them is an assessment of you as a person. You can correct a recipe yourself, and you should check an ingredient to which you are allergic against the original.

Usernames, reviews and other public texts are checked for insults by comparing them with lists of words. If yours is refused by mistake, write to us and a person will look at it.

None of this decides anything about you that has legal effect or affects you in a similarly serious way. If we ever want to make such decisions by computer, we will ask you first, explain how they come about, and let you have a person review them.

The popular plates and the first of the suggested users are chosen by hand. After them come those who have posted most plates and reviews. Nobody can pay for a place in them. Your taste profile forms once you have saved five recipes, and can be seen by the same people as your plates. It describes recipes and not your health, and it changes as soon as you save something else.

## 14. Your rights
You can do much of what follows in the App itself, without asking anybody. For everything else, write to ${operator.mail}. Please write from the address of your account, or tell us something by which we can be sure that it is you: we do not want to hand your kitchen to a stranger. An answer costs you nothing. It reaches you within one month. If a request is so extensive that we need longer, we tell you within that month and say why; the law gives us two further months at most.

Nobody is treated worse for using their rights. Somebody else may act for you if you have authorised them in writing, and parents may act for their children.

**(i) To know and to see**
You have the right to know whether we hold information about you, what it is, where we got it, what we use it for, who receives it and how long we keep it. This policy gives the general answer. Most of your own information stands before you in the App: your profile and sign-in address under Settings, your recipes in your kitchen, your plates and reviews on your profile. If you want all of it in one piece, ask us for a copy. We leave out only what would give away somebody else’s secrets, such as a message that another user wrote to us about you.

**(ii) To correct**
If something that we hold about you is wrong or incomplete, you have the right to have it put right. You can change your name, username, photo and description under Settings, Personal Info, your preferences under Settings, Your Preferences, and your recipes, lists, plates and reviews where they stand. If you cannot change something yourself, such as the address with which you sign in, tell us what it should say. If we disagree that something is wrong, we tell you why, and note beside it that you see it otherwise.

**(iii) To delete**
You can delete a recipe, a plate, a review or a photo at any time where it stands. You can delete your account, with everything in it, under Settings, Personal Info, Delete Account. This takes effect at once and cannot be undone. It removes your profile, your kitchen, your private recipes with the cheaper versions of them, your plates and reviews with the likes and photos that belong to them, the likes that you gave, your preferences, the record of what you have saved, and your creator page if you have one. You disappear from the lists of those who followed you and whom you followed, from folders and lists of others, from search, and from the news in other people’s inboxes, and all counts go down accordingly.

Three things remain, because others rely on them, and none of them says any longer that it came from you. A folder, grocery list or meal plan that you shared passes to one of its remaining members, with what is in it. A public recipe that somebody else has saved stays in that person’s kitchen. And we keep the reason that you gave for leaving, without your name. What had already reached the companies in section 12, that reason included, is not part of your account; we have it erased there when you ask us to.

If you cannot sign in any more, write to us and we will delete the account for you. We may refuse to delete something only where the law obliges us to keep it, or where we need it to defend a claim, and then we use it for nothing else.

**(iv) Further rights in the European Economic Area, the United Kingdom and Switzerland**
If the GDPR or a law like it protects you, you also have these rights:
• **To restrict.** You can ask us to keep your information but not to use it, for example while we look into whether it is correct, or because you need it for a claim of your own although we no longer do.
• **To object.** Where we rely on a legitimate interest, you can object for reasons that lie in your particular situation. We then stop, unless we have compelling reasons that outweigh yours. If you object to news and other marketing, we stop in any case, and you need no reason.
• **To take your information with you.** You can ask for what you gave us in a form that computers can read, so that you can use it elsewhere. Where that is technically possible, we send it straight to another service for you. You can also export single recipes as text or as a PDF in the App.
• **To withdraw consent.** Where we rely on your consent, you can take it back at any time, as section 19 describes.
• **To complain.** You can complain to the data protection authority of the country in which you live or work, or in which you think that the law was broken. You need not turn to us first, though we would be glad of the chance to put things right.

People in other countries often have similar rights. We do not ask for your passport before we answer a reasonable request: if you want to see, correct or delete what we hold about you, write to us wherever you live.

## 15. Residents of California
If you live in California, the California Consumer Privacy Act gives you the right to know what personal information we collect, use and pass on, to have it corrected or deleted, to have the use of sensitive information limited, and not to be treated worse for asking.

In the words of that law, we collect identifiers (such as your e-mail address and the identifier of your account), customer records (your name), internet activity (how you use the App), visual information (photos that you upload), and inferences drawn from these (your taste profile). If you enter a diet or a calorie goal, that may be sensitive information; we use it only to show you what you asked for. Sections 6 and 8 say where each of these comes from, what it is for and who receives it, and section 17 how long we keep it.

We do not sell personal information, and we do not share it for advertising across different services. We have not done so in the past twelve months, and we do not do so with people under 16. In those twelve months we have passed information of each of the kinds above to the companies in section 12, for the purposes that are named there, and to other users where its owner shared it.

You can use your rights in the App or by writing to ${operator.mail}. We check that the request comes from you by means of the e-mail address of your account. Somebody whom you have authorised in writing can make the request for you. If we refuse it, we tell you why, and you can ask us to look at it again.

Some laws of other states of the United States give their residents similar rights, among them the right to appeal when a request has been refused. We handle those requests in the same way, whichever state you live in. California also lets you ask once a year to whom we have passed personal information for their own direct marketing. The answer is short: to nobody.

## 16. How we protect your information
Between your phone and our Services, everything travels encrypted. What keeps you signed in lies in the App’s own storage on your phone, which other apps cannot open. So do copies of your lists and of the recipes that you opened last, with which you can cook without a connection. They are deleted when you sign out. Each request to our database is checked against rules that say who may read or change what; a recipe that you keep private can be read by you, by those with whom you share it, and by the few of us who look after the Services.

Those few see personal information only when their work calls for it. When an administrator opens the App as another user in order to help, the session is recorded, it can only look, and a badge on every screen reminds them of it.

Photos and videos are stored under addresses that are hard to guess. Whoever has been given such an address can open the picture behind it, so pass on the link to a recipe rather than the address of its photo.

No protection is perfect, and some of it is in your hands. Choose a password that you use nowhere else, keep your phone locked, and do not pass on a sign-in code, not even to somebody who claims to be from Tavo. We never ask for one.

If personal information falls into the wrong hands in spite of everything, we tell the authorities and the people concerned as the law requires, and we say what happened, what we have done and what you can do yourself.

The people who work for us have promised in writing to keep to themselves what they learn about users, also after they have left us. We take from them the access that they no longer need.

If you find a hole in our protection, please tell us at ${operator.mail} before you tell others, so that we can close it. We will not take action against you for having looked, as long as you have not harmed anybody or copied their information.

## 17. How long we keep it
We keep your account and what is in it until you delete it. We do not delete accounts merely because they have not been used for a while.

Some things have a shorter life. Sign-in codes end after ten minutes, links with which to set a new password after an hour, and invitations after seven days. When you replace a photo of a plate or a review, the old one is deleted as soon as nothing shows it any more, and a new profile photo takes the place of the old one. A photo that you take out of a recipe or a folder is deleted with that recipe or folder, and the picture at the top of your profile when you replace it or delete your account. An earlier state of a recipe goes when the recipe’s owner deletes their account. What you delete in the App disappears for everybody at once; copies that our providers make against loss of data are overwritten within their usual periods.

Reports of faults and of the use of the App are kept with the companies in section 12 for as long as we need to compare one version of the App with another, and letters to support for as long as questions may still come up. Where a law names a period, for example for business letters, we keep to it and then delete what it concerned.

If somebody has died, their family can ask us to hand over the recipes and to delete the account. We need something that shows that they are entitled to it, and we read nothing in the account that we do not have to.

## 18. Changes to this policy
Tavo changes, and this policy has to change with it. The date at the top always tells you from when the present text is. If a change affects what we do with information that you have already given us, we tell you in the App or by e-mail before it takes effect, and where the law asks for your consent, we ask for it. You can read the policy at any time under Settings, Legal, and we send you earlier versions on request.

## 19. Withdrawing your consent
You can take back each consent where you gave it. Access to your camera, photos and contacts, and permission for notifications, are among the settings of your phone, under Tavo. E-mails and notifications can be switched off in the App under Settings, Notifications. A diet or a calorie goal can be changed under Settings, Your Preferences, and we remove it altogether if you write to us.

If you want us to stop reporting how you use the App, write to ${operator.mail} and name the e-mail address of your account. We then have what has been gathered under your account erased, and keep new reports from being joined with it.

If you no longer agree to anything at all, delete your account and remove the App from your phone. What remained on the phone goes with it.

## 20. Concerns and complaints
If you think that we have handled your information wrongly, tell us at ${operator.mail}, or write to ${operator.name}, ${operator.address}. Say what happened and what you would like us to do. Somebody who was not involved will look into it and answer you within one month. If it turns out that we were wrong, we tell you what we have put right, and what we do so that it does not happen again.

If you are not content with the answer, or do not want to ask us, you can turn to the authority for data protection in your country. In the European Economic Area, the European Data Protection Board lists all authorities on its web site, edpb.europa.eu. In the United Kingdom it is the Information Commissioner’s Office, ico.org.uk.

A complaint costs you nothing and has no effect on your account. If you complain about somebody else, for example because a photo of you stands in their recipe, we speak with that person, and do not mention your name if you ask us not to.

## 21. Applicable law
This policy is subject to the laws of ${operator.law}. That takes nothing away from the protection that the law of the country in which you live gives you and that cannot be waived by agreement, nor from your right to go to the courts there.
`;
