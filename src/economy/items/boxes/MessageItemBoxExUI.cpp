/*
 * Opens a single box that shows one large reward, either in its item part or in its card part.
 * Each public opener first calls Open, which gets the box, switches the parts and fills in the
 * message, and then puts the reward into the visible part. Player and staff cards share the card
 * part and differ only in icon and name. The box is reused, so its card cell is made once and
 * refilled later.
 */
#include "economy/items/boxes/MessageItemBoxExUI.h"

#include "app/assets/AppResc.h"
#include "app/helpers/GameObjectUtil.h"
#include "cards/staff/StaffTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/widgets/ItemSlotUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("BoxUI/MessageItemBoxEx", MessageItemBoxExUI)

Ref<MessageItemBoxExUI> MessageItemBoxExUI::OpenDialog(int itemId, int64_t itemcount, const BoxMessage& message) {
  return OpenDialog(itemId, itemcount, false, message);
}

Ref<MessageItemBoxExUI> MessageItemBoxExUI::OpenDialog(int itemId, int64_t itemcount, bool isOnlyName,
                                                       const BoxMessage& message) {
  // Open returns an empty reference if there is no box, so the result is checked before the reward
  // is set.
  Ref<MessageItemBoxExUI> box = Open(TYPE::Item, message);
  if (box) box->reward_Item.Apply(itemId, itemcount, isOnlyName);
  return box;
}

// The overloads are told apart by their number of arguments: three or four mean an item, five mean
// a player card.
Ref<MessageItemBoxExUI> MessageItemBoxExUI::OpenDialog(int playerID, int64_t playerEnchant, int playerRank,
                                                       bool isAwakening, const BoxMessage& message) {
  Ref<MessageItemBoxExUI> box = Open(TYPE::Player, message);
  if (const PlayerData* player = PlayerTBL::GetData(playerID); box && player) {
    box->reward_Player.Apply(playerIcon, PlayerCardName(*player, playerEnchant, playerRank, isAwakening));
  }
  return box;
}

Ref<MessageItemBoxExUI> MessageItemBoxExUI::OpenStaffDialog(int staffID, uint8_t staffRank, const BoxMessage& message) {
  // TYPE has no value for staff. Their cards use the player part with another icon and name.
  Ref<MessageItemBoxExUI> box = Open(TYPE::Player, message);
  if (const StaffData* staff = StaffTBL::GetData(staffID); box && staff) {
    box->reward_Player.Apply(staffIcon, StaffCardName(staff->shortName(), staffRank));
  }
  return box;
}

Ref<MessageItemBoxExUI> MessageItemBoxExUI::Open(TYPE type, const BoxMessage& message) {
  auto box = MainUI::ActiveUI<MessageItemBoxExUI>(UI::MessageItemBoxEx, "BoxUI/MessageItemBoxEx");
  if (!box) return {};
  // Both parts are set each time, because the last call may have shown the other one.
  box->reward_Item.SetActive(type == TYPE::Item);
  box->reward_Player.SetActive(type == TYPE::Player);
  box->Apply(message);
  return box;
}

Ref<MessageItemBoxExUI> MessageItemBoxExUI::Close() {
  return MainUI::InactiveUI<MessageItemBoxExUI>(UI::MessageItemBoxEx);
}

Ref<Object> MessageItemBoxExUI::GetItemObj(ITEM_BOX_OBJECT type) {
  return MakeCell(type, "BoxUI/ItemBoxEx_PlayerUI", "BoxUI/ItemBoxEx_ItemUI");
}

void MessageItemBoxExUI::Describe(Fields& f) {
  // The base class binds the texts and buttons that ItemBoxUI::Apply fills in, so its fields must
  // be described too.
  ItemBoxUI::Describe(f);
  FIELDS(reward_Item, reward_Player);
  METHOD(OnClose);
}

void MessageItemBoxExUI::RewardItemBoxUI::SetActive(bool active) const { UIUtil::SetActive(itemRoot, active); }

void MessageItemBoxExUI::RewardItemBoxUI_Player::Describe(Fields& f) { FIELDS(itemRoot, itemUI); }

void MessageItemBoxExUI::RewardItemBoxUI_Player::Apply(std::string_view icon, const Text& name) {
  // Makes a cell only while there is none. Later calls skip this and refill the same cell;
  // attaching a new one each time would pile up cells under itemRoot.
  if (Ref<Object> cell = itemUI ? nullptr : GetItemObj(ITEM_BOX_OBJECT::player)) {
    itemUI = cell->Get<Unit::ItemSlotUI>();
    GameObjectUtil::AttachObject(itemRoot, cell);
  }
  // Still empty if the cell couldn't be made or has no ItemSlotUI.
  if (itemUI) itemUI->Apply(icon, name, true);
}

void MessageItemBoxExUI::RewardItemBox_Item::Describe(Fields& f) { FIELDS(itemRoot, uiItemUnit, label_ItemName); }

void MessageItemBoxExUI::RewardItemBox_Item::Apply(int itemId, int64_t itemcount, bool isOnlyName) {
  uiItemUnit.Init(AppResc::uiItemUnit128EQ.path);
  uiItemUnit.Apply({itemId, itemcount}, /*check*/ true, /*enableOption*/ true);
  if (const ItemTBLData* item = ItemTBL::GetData(itemId)) {
    // With isOnlyName the count plays no part in the label. Otherwise the name is made from the id
    // and the count together.
    UIUtil::SetLabel(label_ItemName,
                     isOnlyName ? item->GetItemName() : Manage::Utility::GetItemName(itemId, itemcount));
  }
}
