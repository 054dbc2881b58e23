/*
 * Sells the second roster and supplies names for the team management screens. The price comes from
 * a table row; a box shows it with a question, and its answer goes through OnMsgRosterAdd, which
 * checks the money before the request is sent. The server's answer then updates the money bar and,
 * in the team management scene, redraws the screen.
 */
#include "team/scene/TeamManageUtility.h"

#include "cards/rosters/RosterManager.h"
#include "economy/MoneyUtility.h"
#include "net/GlobalProtocol.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "team/roster/ManageRosterAddTBL.h"
#include "team/roster/RosterMessages.h"
#include "team/scene/TeamManageScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

namespace {

using Type = TeamManageSubScene::Type;

// Without a price no box opens and `onAction` is not handed on; the false result tells the caller
// so.
bool AskForRosterB(NotiType kind, StringId question, dgMsgInvoke onAction) {
  constexpr StringId kTeamManagement{925001};
  auto price = TeamManage::Utility::GetRosterBPrice();
  if (!price) return false;
  MessageBoxUI::Open(
      {.msgType = MsgType::OkCancel, .notiType = kind, .title = kTeamManagement, .msg = question, .onMsg = onAction},
      {.nCash = price->cash, .nGold = price->money});
  return true;
}

void OnClickRosterAdd() {
  constexpr StringId kNoMoreRosters{921170};
  if (Roster::IsAddable()) {
    // The request carries the number of the roster to be added: a user with one roster asks for
    // number 2.
    Net::GProtocol::OnSend_R_ROSTER_PURCHASE(RosterManager::Inst().rosterCount() + 1);
  } else {
    MessageBoxUI::Open({.notiType = NotiType::Alert, .msg = kNoMoreRosters});
  }
}

}  // namespace

namespace TeamManage::Utility {

Text GetCurrSceneName(Type type) {
  // One title per screen, in the order of TeamManageSubSceneType; several screens share a title. A
  // 0 stands for no title and gives an empty text.
  static constexpr std::array kTitles{925002, 925003, 925004, 925005, 925006, 925007, 925007,
                                      925007, 0,      925008, 925008, 925008, 925008, 925017};
  int title = AtOrEmpty(kTitles, type);
  return title ? Text(StringId{title}) : Text();
}

std::optional<RosterPrice> GetRosterBPrice() {
  const ManageRosterAddData* row = ManageRosterAddTBL::GetData(2);
  if (!row) return {};
  // A column of 0 means that this kind of money is not asked for, and becomes -1: money 0 and cash
  // 300 give {-1, 300}.
  return RosterPrice{row->rosterAddMoney ? row->rosterAddMoney : -1, row->rosterAddCash ? row->rosterAddCash : -1};
}

bool Open_Offer_RosterB(dgMsgInvoke onAction) {
  constexpr StringId kOfferRosterB{925237};
  return AskForRosterB(NotiType::Notification, kOfferRosterB, std::move(onAction));
}

void Open_Buy_RosterB(dgMsgInvoke onAction) {
  constexpr StringId kAskToBuyRosterB{925249};
  AskForRosterB(NotiType::Question, kAskToBuyRosterB, std::move(onAction));
}

void OnMsgRosterAdd(MsgID id) {
  using Manage::App::Utility::IsValidByMoney;
  // The price is read again here, because the box hands back only the button. Both kinds of money
  // must pass before anything is sent.
  auto price = GetRosterBPrice();
  if (id == MsgID::Ok && price && IsValidByMoney(E_GAME_MONEY::eGM_POINT, price->money) &&
      IsValidByMoney(E_GAME_MONEY::eGM_CASH, price->cash)) {
    OnClickRosterAdd();
  }
}

std::string GetTrainerGradeName(uint8_t trainerGrade) {
  // Indexed by grade: 1 and 2 give EQUIP_ICON_05, 3 and 4 give EQUIP_ICON_04, and 7 gives
  // EQUIP_ICON_02. Grade 0 has no icon.
  constexpr std::array kIcons{0, 5, 5, 4, 4, 3, 3, 2};
  int icon = AtOrEmpty(kIcons, trainerGrade);
  return icon ? Format("EQUIP_ICON_0{0}", icon) : "";
}

}  // namespace TeamManage::Utility

ANSWER_ANYWHERE(A_ROSTER_PURCHASE) {
  constexpr StringId kTitle{925001}, kBought{925250}, kNotBought{818002};
  Net::Result result = Net::GProtocol::OnRecv_A_ROSTER_PURCHASE(in);
  if (!result.isOK()) return RefuseInBox(result, {{Net::kAnyOther, kNotBought}}, kTitle);
  MainTopUI::RefreshMyMoney();
  MessageUI::ActiveBriefly(kBought);
}

SCENE_ANSWER(TeamManageScene, A_ROSTER_PURCHASE) {
  // The scene's handler runs the general one first, so that the money and the message are dealt
  // with in one place. The redraw follows whether or not the purchase was refused.
  GlobalProtocol::OnRecvMessage(PROTOCOL_TYPE::A_ROSTER_PURCHASE, in);
  scene->Refresh();
}
