/*
 * Runs two dialogs that change a card: a new skill, paid with diamonds or an advert, and a new
 * play style, paid with an item. Both open a box first and send the request only from its
 * callback. The callbacks don't say which card was meant, so the choice waits in file-level
 * variables, and opening a dialog for another card overwrites it.
 */
#include "economy/carddetail/CardActions.h"

#include "cards/CardManager.h"
#include "cards/tables/SkillChangeCostTBL.h"
#include "cards/utility/ItemUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/ads/ADMessageBoxUI.h"
#include "economy/carddetail/RegrantMessages.h"
#include "economy/items/boxes/MessageItemUseBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/EVENT_INFO.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace {

// Ids of 0 or less stand for no card and give null without a search.
Ptr<PlayerBase> FindCard(int uID) { return uID > 0 ? CardManager::Inst().FindCard(uID) : nullptr; }

}  // namespace

namespace Manage::App::PlayerSkill {
namespace {

using Net::EVENT_INFO::Get_SkillEventValue;
using enum Net::EVENT_INFO::SkillEventType;

int selectUID;

/// What a new skill for the card costs, in diamonds. Tells the user if the card's skill can't be changed.
std::optional<MessageBoxExtras> FindCost(int uID) {
  constexpr StringId kSkillIsFixed{933118};
  auto card = FindCard(uID);
  // An unknown card and a kind without a row both end as a null `row`, and so in the same message.
  auto* row = card ? SkillChangeCostTBL::GetData(card->cardKind()) : nullptr;
  if (!row) {
    MessageUI::Active(kSkillIsFixed);
    return {};
  }
  MessageBoxExtras cost;
  cost.nCash = row->skillChangeCash;
  // A sale price of 0 or less means that there is no sale. Otherwise the exchange moves the
  // regular price to `nCashOrigin`: with 100 regular and 70 on sale, `nCash` becomes 70 and
  // `nCashOrigin` 100.
  if (int salePrice = Get_SkillEventValue(E_EVENT_SKILL_REGRANT_COST); salePrice > 0) {
    cost.nCashOrigin = std::exchange(cost.nCash, salePrice);
  }
  return cost;
}

}  // namespace

void OnPlayerSkillChange(int uID) {
  constexpr StringId kAskToDrawSkill{925009}, kSkillSale{926015};
  auto cost = FindCost(uID);
  if (!cost) return;
  // Stored before the box opens, because both of its callbacks read it.
  selectUID = uID;
  auto box = ADMessageBoxUI::Open({.msgType = MsgType::OkCancel, .msg = kAskToDrawSkill, .onMsg = &OnMsgSkillChange},
                                  *cost, ADCategory::SkillChange, &OnADMsgSkillChange);
  if (!box) return;
  // The value picks one of three consecutive texts: 1 gives 926012 and 3 gives 926014. Other
  // values add no line.
  if (int odds = Get_SkillEventValue(E_EVENT_SKILL_PER); odds >= 1 && odds <= 3)
    box->Add_Event(StringId{926011 + odds});
  if (Get_SkillEventValue(E_EVENT_SKILL_REGRANT_COST) > 0) box->Add_Event(kSkillSale);
}

void OnMsgSkillChange(MsgID id) {
  if (id == MsgID::Ok) OnSend_PLAYER_SKILL(selectUID, false);
}

void OnADMsgSkillChange() { OnSend_PLAYER_SKILL(selectUID, true); }

void OnSend_PLAYER_SKILL(int uID, bool isCommercial) {
  // Looks the cost up again, since the card or the sale may have changed while the box was open.
  // With an advert the price isn't checked, but the card's kind still needs a row.
  auto cost = FindCost(uID);
  if (cost && (isCommercial || Utility::IsValidByMoney(E_GAME_MONEY::eGM_CASH, cost->nCash))) {
    Net::GProtocol::OnSend_R_TEAMCARD_SKILL_REGRANT(uID, isCommercial);
  }
}

}  // namespace Manage::App::PlayerSkill

namespace Manage::App::PlayStyle {
namespace {

constexpr int useItemCount = 1;
int selectPlayerUID, useItemUID, useItemInvenUID;

}  // namespace

void OnPlayStyleChange(int uID) {
  constexpr StringId kPlayerNotFound{925721}, kAskToUseItem{925271};
  auto card = FindCard(uID);
  if (!card) return MessageUI::Active(kPlayerNotFound);

  constexpr auto kCategory = ITEM_EFFECT_CATEGORY::PlayStyleChangeItem;
  auto owned = ItemManager::Inst().GetItemByEffCategory(kCategory);
  auto* row = ItemTBL::GetDataByCategory(kCategory);
  selectPlayerUID = uID;
  // Prefers the item that the user owns. Without one, the table's row still supplies an id for the
  // box to show, and the inventory id stays 0.
  useItemUID = owned ? owned->nItemID : row ? row->uID : 0;
  useItemInvenUID = owned ? owned->nUniqueID : 0;
  MessageItemUseBoxUI::Open(&OnMsgPlayStyleChange, useItemUID, useItemCount, kAskToUseItem, card->playStyle);
}

void OnMsgPlayStyleChange(MsgID id) {
  if (id == MsgID::Ok) {
    Net::GProtocol::OnSend_R_TEAMCARD_PLAYSTYLE_REGRANT(selectPlayerUID, useItemInvenUID, useItemUID);
  }
  // Closes the box after any answer, while only `Ok` sends a request.
  MessageItemUseBoxUI::Close();
}

}  // namespace Manage::App::PlayStyle
