#include "team/recruit/pieces/trade/ItemTradeGroupUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/lists/PlayerListMenu.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "economy/shop/ShopUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "team/recruit/pieces/PieceMessages.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "team/recruit/pieces/PlayerPieceUtility.h"
#include "team/recruit/pieces/trade/PlayerPieceInsertBoxUI.h"
#include "team/recruit/pieces/widgets/PlayerHavePieceUI.h"
#include "team/recruit/pieces/widgets/PlayerPieceStatusUI.h"
#include "ui/boxes/IfOk.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(ItemTradeGroupUI)

using Manage::Utility::GetStringFormat;

void ItemTradeGroupUI::Describe(Fields& f) {
  FIELDS(menuList, menuAllTime, go_Event, label_Empty, label_EvnetTimer, scroll, targets, playerPieceItem,
         playerPieceStatusUI, btn_UsePiece, btn_Exchange);
  METHOD(OnClickInsertPiece);
  METHOD(OnClickExchange);
}

void ItemTradeGroupUI::Init() {
  menuList->onClick = {this, &ItemTradeGroupUI::OnSelectMenuItem};
  menuAllTime->onClick = {this, &ItemTradeGroupUI::OnSelectAllTimeMenuItem};
  targets->onFill = {this, &ItemTradeGroupUI::FillTarget};
}

bool ItemTradeGroupUI::isEvent() { return !PlayerPieceManager::Inst().possessPieceData.expireTime.isExpire(); }

PieceTargetType ItemTradeGroupUI::selectMenuType() const { return PieceTargetType(menuList->selected() + 1); }

void ItemTradeGroupUI::Apply() {
  SetMenu();
  SetAllTimeMenu();
  SetExchangeItem();
}

void ItemTradeGroupUI::SetMenu() {
  constexpr StringId kNew{928046}, kUsual{928047}, kEvent{928048};
  offersEvent = isEvent();
  std::vector<Text> names{kNew, kUsual};
  if (offersEvent) names.push_back(kEvent);
  menuList->SetEntries(std::move(names));
}

void ItemTradeGroupUI::SetAllTimeMenu() {
  std::vector<Text> names;
  for (const auto& group : DismantleExchangeLaunchTBL::GetData()) names.push_back(group.stringID);
  menuAllTime->SetEntries(std::move(names));
}

ManageDismantleExchangeTBL::Targets ItemTradeGroupUI::Listed() const {
  PieceTargetType type = selectMenuType();
  if (type == PieceTargetType::Event)
    return ManageDismantleExchangeTBL::GetEventListData(type, PlayerPieceManager::Inst().possessPieceData.eventNo);
  if (type == PieceTargetType::Default) return ManageDismantleExchangeTBL::GetListData(type);
  auto groups = DismantleExchangeLaunchTBL::GetData();
  if (groups.empty()) return {};
  return ManageDismantleExchangeTBL::GetListData(type, At(groups, menuAllTime->selected()).indexNo);
}

void ItemTradeGroupUI::SetExchangeItem() {
  UIUtil::SetActive(menuAllTime, selectMenuType() == PieceTargetType::New);
  auto listed = Listed();
  selectUniqueID = listed.empty() ? 0 : listed.front()->uniqueID;
  UIUtil::SetActive(label_Empty, listed.empty());
  targets->SetCount(Count(listed));
  scroll->ResetPosition();
  Refresh();
}

void ItemTradeGroupUI::FillTarget(Object& row, int /*place*/, int index) {
  auto listed = Listed();
  const ManageDismantleExchangeData& target = *At(listed, index);
  auto item = row.Get<PlayerPieceExchangeItemUI>();
  item->onClickSelect = {this, &ItemTradeGroupUI::OnClickSelect};
  item->Apply(target.uniqueID, target.itemUID, target.uniqueID == selectUniqueID, GetItemState(target));
}

ItemTradeGroupUI::State ItemTradeGroupUI::GetItemState(const ManageDismantleExchangeData& data) {
  PieceCounts inserted = PlayerPieceManager::Inst().GetPieceData(data.uniqueID);
  bool isStarted = false, isFull = true;
  for (int grade = 0; grade < kPieceGrades; ++grade) {
    int need = data.pieceNeedCount[grade];
    isStarted |= need > 0 && inserted[grade] > 0;
    isFull &= inserted[grade] >= need;
  }
  return !isStarted ? State::Possible : isFull ? State::Exchange : State::Progress;
}

void ItemTradeGroupUI::Refresh() {
  const ManageDismantleExchangeData* target = selected();
  PieceCounts inserted = PlayerPieceManager::Inst().GetPieceData(selectUniqueID);
  for (int i = 0; i < kPieceGrades; ++i) {
    auto grade = PieceGrade(i);
    playerPieceItem[i]->Apply(grade, PlayerPieceUtility::GetPlayerPieceCount(grade));
    playerPieceStatusUI[i]->Apply(grade, inserted[i], target ? target->pieceNeedCount[i] : 0);
  }
  bool isFull = target && GetItemState(*target) == State::Exchange;
  btn_UsePiece->SetEnabled(target && !isFull);
  btn_Exchange->SetEnabled(isFull);
  targets->Refill();
}

void ItemTradeGroupUI::OnUpdate() {
  constexpr int kTimeLeft = 928068;
  constexpr StringId kEventOver{990004};
  bool isShown = selectMenuType() == PieceTargetType::Event;
  UIUtil::SetActive(go_Event, isShown);
  // An event has just ended, or the server has just announced one.
  if (isEvent() != offersEvent) {
    if (isShown) {
      PlayerPieceInsertBoxUI::CloseBox();
      MessageItemBoxExUI::Close();
      MessageUI::ActiveBriefly(kEventOver);
    }
    return Apply();
  }
  const ExpireTimer& timer = PlayerPieceManager::Inst().possessPieceData.expireTime;
  if (isShown)
    UIUtil::SetLabel(label_EvnetTimer,
                     GetStringFormat(kTimeLeft, timer.days(), timer.hours(), timer.minutes(), timer.seconds()));
}

void ItemTradeGroupUI::OnSelectMenuItem(int index) {
  if (index == menuList->selected()) return;
  menuList->Select(index);
  SetExchangeItem();
}

void ItemTradeGroupUI::OnSelectAllTimeMenuItem(int index) {
  if (index == menuAllTime->selected()) return;
  menuAllTime->Select(index);
  SetExchangeItem();
}

void ItemTradeGroupUI::OnClickSelect(int uniqueID) {
  selectUniqueID = uniqueID;
  Refresh();
}

void ItemTradeGroupUI::OnClickInsertPiece() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  PlayerPieceInsertBoxUI::Open(selectUniqueID);
}

void ItemTradeGroupUI::OnClickExchange() {
  constexpr StringId kReceive{928070}, kAskForReward{928065};
  const ManageDismantleExchangeData* target = selected();
  const ItemTBLData* reward = target ? Manage::Utility::GoodsForUserTeam(target->itemUID) : nullptr;
  if (!reward) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto onMsg = IfOk([id = selectUniqueID] { Net::GProtocol::OnSend_R_TEAMCARD_DISMANTLE_EXCHANGE_REWARD(id); });
  MessageItemBoxExUI::OpenDialog(reward->uID, 1, /*isOnlyName*/ true,
                                 {.msgType = MsgType::OkCancel,
                                  .notiType = NotiType::Question,
                                  .title = kReceive,
                                  .msg = kAskForReward,
                                  .onMsg = onMsg});
}
