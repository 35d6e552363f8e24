import { html, type TemplateResult } from "lit-html";
import { jobTabs } from "../../templates/job/job-tabs";
import { QMItemView } from "../base/item-view";

/** The base of the screens that share the tabs of the job area. */
export abstract class JobAreaView<Options extends object = object> extends QMItemView<Options> {
  override readonly title = "Job";

  protected override layout(content: TemplateResult): TemplateResult {
    return super.layout(html`${jobTabs(this.id)} ${content}`);
  }
}
