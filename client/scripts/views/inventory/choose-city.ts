import { load } from "../base/data-map";
import { PickerView } from "./picker";

interface Options {
  readonly callback: (choice: { readonly cityId: string; readonly cityName: string }) => unknown;
}

export default class ChooseCityView extends PickerView<Options> {
  override readonly data = load({ all: "cities" });
  protected readonly heading = "Select the city";

  protected get names() {
    return this.loaded.all.cities;
  }

  protected choose(cityId: string, cityName: string) {
    return this.options.callback({ cityId, cityName });
  }
}
