#include "social/mail/inventory/InventoryGroupScene.h"

#include "app/frame/AppScene.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/events/dynamic/DynamicEventManager.h"
#include "economy/items/ItemMessages.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "social/mail/MailMessages.h"
#include "social/mail/inventory/InventoryGroupUI.h"
#include "social/mail/inventory/ItemUse.h"
#include "social/mail/scene/MailBoxScene.h"
#include "social/mail/scene/MailBoxSceneUI.h"
#include "team/create/TeamChangeBoxUI.h"
#include "team/roster/RosterMessages.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"
#include "user/notices/NoticeUtility.h"

namespace GProtocol = Net::GProtocol;
using namespace Manage::Utility;

static constexpr std::string_view kInventoryRefresh = "Inventory";

static Ptr<SpecialEvent> PieceEvent() {
  return DynamicEventManager::Inst().GetEventData<SpecialEvent>(DynamicEvent::Type::PlayerPiece);
}

void InventoryGroupScene::Enter() {
  constexpr StringId kInventory{981015};
  MailBoxSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kInventory);
  InventorySceneUI = scene.sceneUI->Open<InventoryGroupUI>(sceneType);
  InventorySceneUI->Apply({.type = {this, &InventoryGroupScene::InvenFilterAction},
                           .use = {this, &InventoryGroupScene::UseItem},
                           .remove = {this, &InventoryGroupScene::SendDeleteInven}});
  RefreshInven();
  RefreshUI::Register(kInventoryRefresh, RefreshType::Shop_Close, {this, &InventoryGroupScene::RefreshInven});
  CheckNoticeMark_Inventory(false);
  // Only the answer with the mails says whose pieces the piece boxes contain, so ask for mails. But the mails on the
  // requested page then count as seen, so ask for a page past the end.
  constexpr int kPastTheEnd = UINT8_MAX;
  bool hasBoxes = GetMyItemCount(ITEM_EFFECT_CATEGORY::PieceBox) > 0;
  if (hasBoxes && !PieceEvent()) GProtocol::OnSend_R_MAIL_LIST(kPastTheEnd);
}

void InventoryGroupScene::Exit() {
  RefreshUI::Remove(kInventoryRefresh);
  UIUtil::SetActive(std::exchange(InventorySceneUI, nullptr), false);
}

void InventoryGroupScene::RefreshInven() {
  if (InventorySceneUI) InventorySceneUI->Refresh(ItemManager::Inst().GatherItem4MailboxEx(InventoryFilterType));
  scene.sceneUI->ShowItemCount();
}

void InventoryGroupScene::InvenFilterAction(ITEM_FILTER_TYPE type) {
  InventoryFilterType ^= ToInt(type);
  RefreshInven();
}

void InventoryGroupScene::UseItem(const Ptr<ItemData>& item) {
  constexpr StringId kGoThere{981032}, kGo{900089};
  const ItemUse& use = ItemUse::Of(ITEM_EFFECT_CATEGORY(item->nItemEffCategory));
  switch (use.way) {
    case ItemUse::Way::Open:
      return void(GProtocol::OnSend_R_ITEM_USE(item->nUniqueID, std::min(item->nStackCount, use.mostAtOnce)));
    case ItemUse::Way::PieceBox:
      return OpenPieceBox(item);
    case ItemUse::Way::ChangeTeam:
      return OpenTeamChangeBox();
    case ItemUse::Way::Go:
      return void(MessageBoxUI::Ask(
          {.notiType = NotiType::Question, .msg = GetStringFormat(kGoThere, GetString(use.place)), .ok = kGo},
          [&use] { AppScene::Load(use.scene, use.subScene); }));
    case ItemUse::Way::None:
      return Log::Error("Effect Category Error : {0}", item->nItemEffCategory);
  }
}

void InventoryGroupScene::OpenPieceBox(const Ptr<ItemData>& item) {
  constexpr StringId kOnlyGold{981020};
  Ptr<SpecialEvent> event = PieceEvent();
  if (event && event->eventNum == item->nItemEffValue) {
    int mostAtOnce = ItemUse::Of(ITEM_EFFECT_CATEGORY::PieceBox).mostAtOnce;
    return void(GProtocol::OnSend_R_ITEM_USE(item->nUniqueID, std::min(item->nStackCount, mostAtOnce)));
  }
  // The event with this box's players is over, so the box only gives gold.
  int64_t gold = int64_t{item->nStackCount} * GameCommonTBL::GetData(GameCommonData::PieceExchangeGold);
  MessageBoxUI::Ask({.notiType = NotiType::Question, .msg = kOnlyGold},
                    [item] { GProtocol::OnSend_R_ITEM_USE(item->nUniqueID, item->nStackCount); }, {.nGold = gold});
}

void InventoryGroupScene::SendDeleteInven(const Ptr<ItemData>& item) {
  constexpr StringId kDelete{981016}, kItem{981017}, kAskToDelete{981021};
  MessageItemBoxExUI::OpenDialog(
      item->nItemID, item->nStackCount,
      {.msgType = MsgType::OkCancel,
       .notiType = NotiType::Question,
       .title = GetString(kDelete) + " " + GetString(kItem),
       .msg = kAskToDelete,
       .onMsg = IfOk([item] { GProtocol::OnSend_R_ITEM_DELETE(item->nUniqueID, item->nStackCount); })});
}

void InventoryGroupScene::OpenTeamChangeBox() {
  TeamChangeBoxUI::Open(UserBase::Inst().TeamNo(), {this, &InventoryGroupScene::OnChangeTeam});
}

void InventoryGroupScene::OnChangeTeam(int teamNo) {
  constexpr StringId kChangeClub{920070}, kRefused{920074};
  if (Ptr<ItemData> ticket = ItemManager::Inst().GetItemByEffCategory(ITEM_EFFECT_CATEGORY::TeamChange))
    return void(GProtocol::OnSend_R_TEAM_CHANGE(uint8_t(teamNo), ticket->nUniqueID));
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .title = kChangeClub,
                      .msg = GetStringFormat(kRefused, Net::Result::Missing.client())});
}
