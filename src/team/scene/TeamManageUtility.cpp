#include "team/scene/TeamManageUtility.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "team/roster/ManageRosterAddTBL.h"
#include "team/roster/Roster.h"
#include "team/scene/TeamManageSceneManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/boxes/NotOpenYet.h"

namespace {

using Type = TeamManageSubScene::Type;

bool AskForRosterB(NotiType kind, StringId question, dgMsgInvoke onAction) {
  auto price = TeamManage::Utility::GetRosterBPrice();
  if (!price) return false;
  MessageBoxUI::Open(
      {.msgType = MsgType::OkCancel, .notiType = kind, .title = StringId{925001}, .msg = question, .onMsg = onAction},
      {.nCash = price->cash, .nGold = price->money});
  return true;
}

Ptr<PlayerBase> FindOrTell(int uID) {
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID);
  if (!card) MessageUI::Active(Manage::Utility::GetStringFormat(929226, uID));
  return card;
}

void MoveWith(const Ptr<PlayerBase>& card, int roster, Type type) {
  if (!TeamManageSceneManager::IsOpen(type)) return ShowNotOpenYet();
  TeamManage::App::Utility::selPlayer = card;
  TeamManage::App::Utility::rosterNo = roster;
  AppScene::Load(SceneType::TeamManageScene, ToInt(type), true);
}

Type NextGrowth(const PlayerBase& card) {
  if (card.isAwakenable()) return Type::PlayerAwakening;
  if (card.IsAwakening()) return Type::PlayerPotential;
  return card.isEnableRankup() ? Type::PlayerRankUp : Type::PlayerEnchant;
}

}  // namespace

namespace TeamManage::Utility {

Text GetCurrSceneName(Type type) {
  static constexpr std::array kTitles{925002, 925003, 925004, 925005, 925006, 925007, 925007,
                                      925007, 0,      925008, 925008, 925008, 925008, 925017};
  int title = AtOrEmpty(kTitles, type);
  return title ? Text(StringId{title}) : Text();
}

std::optional<RosterPrice> GetRosterBPrice() {
  const ManageRosterAddData* row = ManageRosterAddTBL::GetData(2);
  if (!row) return {};
  return RosterPrice{row->rosterAddMoney ? row->rosterAddMoney : -1, row->rosterAddCash ? row->rosterAddCash : -1};
}

bool Open_Offer_RosterB(dgMsgInvoke onAction) {
  return AskForRosterB(NotiType::Notification, StringId{925237}, std::move(onAction));
}

void Open_Buy_RosterB(dgMsgInvoke onAction) {
  AskForRosterB(NotiType::Question, StringId{925249}, std::move(onAction));
}

}  // namespace TeamManage::Utility

namespace TeamManage::App::Utility {

void ClearSelPlayer() {
  rosterNo = noneRosterNo;
  selPlayer = nullptr;
}

int GetRosterNo(const PlayerBase& card) {
  for (int roster = Roster::defRosterNo; roster <= Roster::maxRosterNo; ++roster) {
    if (card.IsIncludeToRoster(roster)) return roster;
  }
  return noneRosterNo;
}

void ChangeToEquipment(int uID, bool bCheckRosterNo) {
  if (auto card = FindOrTell(uID)) MoveWith(card, bCheckRosterNo ? GetRosterNo(*card) : rosterNo, Type::EquipManage);
}

void MoveToEnchant(int uniqueId, int roster) {
  if (auto card = FindOrTell(uniqueId)) MoveWith(card, roster, NextGrowth(*card));
}

void MoveToTraining(int uniqueId, int roster) {
  if (auto card = FindOrTell(uniqueId)) MoveWith(card, roster, Type::PlayerTraining);
}

}  // namespace TeamManage::App::Utility
