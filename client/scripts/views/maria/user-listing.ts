/*
 * Draws a city hall tab from the list of sign-ups, which load fetches next to the shared role
 * data. Its skeleton stands for four rows with pictures and no text.
 */
import { userListing } from "../../templates/maria/user-listing";
import { listBones } from "../../templates/parts/skeleton";
import { load } from "../base/data-map";
import { CityHallTab, roleData } from "./city-hall-tab";

/** Who has signed up in the city since yesterday. */
export default class UserListingView extends CityHallTab {
  override readonly data = load({ ...roleData, signups: "cityHall.last_signups" });

  protected template() {
    return userListing(this.loaded.signups);
  }

  protected override skeleton() {
    return listBones(4, { picture: 56, hasText: false });
  }
}
