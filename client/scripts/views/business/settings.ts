import RenameCompanyView from "./rename-company";

/** All that there is to set of a company that is not the player's own. */
export default class CompanySettingsView extends RenameCompanyView {
  override title = "Management";
}
