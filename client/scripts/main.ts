import { App } from "./app";
import { openFirstScreen } from "./first-screen";
import { analytics } from "./platform/analytics";

const app = new App();
await app.bridge.ready;
await app.credentials.open();
void analytics.start();
app.attribution.start(() => app.session.sendAttribution());
void app.patchedViews.fetch();
void app.levelAccessConfig.fetch();
await openFirstScreen(app);
