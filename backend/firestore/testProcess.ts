import { createServer } from 'node:http';
import { createDocumentStore } from './index';
import { everythingOpen, verify } from './testRules';

/** A document store in a process of its own, so that a test can kill it: `file` `port`. */
const [file, port] = process.argv.slice(2);
const { handle } = createDocumentStore({ file, projectId: 'test', rules: everythingOpen, verify });
createServer(handle).listen(Number(port), '127.0.0.1', () => process.stdout.write('ready'));
