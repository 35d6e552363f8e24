import MoveItemToUserPopup from "../business/move-item-to-user-popup";

/** From one of a corporation's companies into its warehouse. */
export default class MoveItemToCorporationPopup extends MoveItemToUserPopup {}
