import '~/app/start';
