import '#/app/start';
