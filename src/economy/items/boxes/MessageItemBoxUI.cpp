/*
 * Shows a row of item and card cells in a message box. The overloads that take items or cards
 * build the cells first and pass them through OpenIfAny to the overload that takes finished cells,
 * which opens the box and attaches them to its grid. From then on the box owns the cells. It
 * destroys them when it answers, when it is cleared and when new ones replace them.
 */
#include "economy/items/boxes/MessageItemBoxUI.h"

#include "app/assets/AppResc.h"
#include "app/helpers/Debug.h"
#include "app/helpers/GameObjectUtil.h"
#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/items/widgets/ItemSlotUI.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ScrollView.h"
#include "ui/screens/MainUI.h"

TEMPLATE("BoxUI/MessageItemBox", MessageItemBoxUI)

namespace {

constexpr int kCellsInView = 5;
constexpr float kWidest = 664;

// The new cell belongs to nobody until OpenDialog takes it over.
Ref<Object> ItemCell(const ItemUnit& item) {
  Ref<Object> cell = MessageItemBoxUI::GetItemObj(ITEM_BOX_OBJECT::item);
  Unit::ItemUnitUI::Apply(cell, item, {.isActiveBG = true}, AppResc::uiItemIcon64.path, nullptr);
  return cell;
}

Ref<Object> CardCell(std::string_view icon, const std::string& name) {
  Ref<Object> cell = MessageItemBoxUI::GetItemObj(ITEM_BOX_OBJECT::player);
  Unit::ItemSlotUI::ApplyItem(cell, icon, name, true);
  return cell;
}

// The cells are made before the box is opened, so that an empty list, or one whose cells are all
// null, doesn't put an empty box on the screen.
Ref<MessageItemBoxUI> OpenIfAny(const std::vector<Ref<Object>>& cells, const BoxMessage& message) {
  bool isAny = std::ranges::any_of(cells, [](const Ref<Object>& cell) { return static_cast<bool>(cell); });
  return isAny ? MessageItemBoxUI::OpenDialog(cells, message) : nullptr;
}

}  // namespace

Ref<MessageItemBoxUI> MessageItemBoxUI::OpenDialog(const std::vector<Ref<Object>>& obj, const BoxMessage& message) {
  auto box = MainUI::ActiveUI<MessageItemBoxUI>(UI::MessageItemBox, "BoxUI/MessageItemBox");
  if (!box) {
    // The caller has already given the cells away, so they must be destroyed here or they would be
    // left without an owner.
    for (const Ref<Object>& cell : obj) Destroy(cell);
    return {};
  }
  // The box may still be open with the cells of an earlier message. This has to come before the
  // new cells are attached, or they would be destroyed as well.
  box->ClearCells();
  Object& grid = box->grid_Item->object();
  for (const Ref<Object>& cell : obj) GameObjectUtil::AttachObject(grid, cell);
  box->Apply(message);

  // Counts what is really in the grid after attaching. Five cells keep the box centred and as wide
  // as its content; six give it the width kWidest, aligned to the top left, with scrolling on.
  bool scrolls = grid.childCount() > kCellsInView;
  // The box grows with its cells; if there are too many, its width is fixed and they scroll.
  box->sv_Item->object().box.wish[0] = scrolls ? Extent::Units(kWidest) : Extent{Extent::Kind::Content};
  box->sv_Item->contentPivot = scrolls ? Pivot::TopLeft : Pivot::Center;
  box->sv_Item->SetEnabled(scrolls);
  // Comes last, so that the position is reset with the new size and pivot.
  box->sv_Item->ResetPosition();
  return box;
}

Ref<MessageItemBoxUI> MessageItemBoxUI::OpenDialog(const Items& Itemlist, const Players& PlayerList,
                                                   const BoxMessage& message) {
  return OpenDialog(Itemlist, PlayerList, {}, message);
}

Ref<MessageItemBoxUI> MessageItemBoxUI::OpenDialog(const Items& Itemlist, const Players& PlayerList,
                                                   const std::vector<Ptr<StaffBase>>& staffList,
                                                   const BoxMessage& message) {
  std::vector<Ref<Object>> cells;
  for (const ItemUnitEx& item : Itemlist) {
    // Entries that aren't valid are left out without a message, as are null cards and staff below.
    if (item.isValid()) cells.push_back(ItemCell(item.itemUnit()));
  }
  for (const Ptr<PlayerBase>& card : PlayerList) {
    // The name is made from playerData, so a card without it can't be shown.
    if (!card || !card->playerData) continue;
    std::string name = PlayerCardName(*card->playerData, card->playerEnchant, card->rank, card->IsAwakening());
    cells.push_back(CardCell(playerIcon, name));
  }
  for (const Ptr<StaffBase>& staff : staffList) {
    if (staff) cells.push_back(CardCell(staffIcon, StaffCardName(staff->shortName(), staff->grade())));
  }
  return OpenIfAny(cells, message);
}

Ref<MessageItemBoxUI> MessageItemBoxUI::OpenDialog(TYPE type, int arg1, int64_t arg2, const BoxMessage& message) {
  // Every type other than Item is treated as a player.
  if (type == TYPE::Item) return OpenIfAny({ItemCell({arg1, arg2})}, message);
  const PlayerData* player = PlayerTBL::GetData(arg1);
  // Rank 0 makes PlayerCardName use the enchant level, even for a card at the top level, because
  // this overload is given no rank.
  if (player) return OpenIfAny({CardCell(playerIcon, PlayerCardName(*player, arg2, 0, false))}, message);
  Debug::LogErrorFormat("선수가 없습니다. playerid : {0}", arg1);
  return {};
}

// Fills the cell through ItemSlotUI, where ItemCell uses ItemUnitUI. The caller can pass the
// result on to OpenDialog.
Ref<Object> MessageItemBoxUI::SetItemIcon(int nItemUID, int64_t nCount) {
  Ref<Object> cell = GetItemObj(ITEM_BOX_OBJECT::item);
  Unit::ItemSlotUI::ApplyItem(cell, nItemUID, nCount, true, true);
  return cell;
}

Ref<Object> MessageItemBoxUI::GetItemObj(ITEM_BOX_OBJECT type) {
  return MakeCell(type, "BoxUI/ItemBox_Player", "BoxUI/ItemBox_Item");
}

void MessageItemBoxUI::Describe(Fields& f) {
  ItemBoxUI::Describe(f);
  FIELDS(sv_Item, grid_Item);
}

void MessageItemBoxUI::Clear() {
  ClearCells();
  ItemBoxUI::Clear();
}

// Unlike the base class, this plays no sound before it answers.
bool MessageItemBoxUI::Shuts() {
  OnBreak();
  return true;
}

void MessageItemBoxUI::OnMessage(MsgID msgID) {
  // The cells go before the answer is sent. The handler may open this box again with new cells,
  // and clearing afterwards would destroy those.
  ClearCells();
  ItemBoxUI::OnMessage(msgID);
}

void MessageItemBoxUI::ClearCells() {
  // The grid may not be bound yet when the box is cleared.
  if (grid_Item) grid_Item->object().DestroyChildren();
}
