#include "team/scene/TeamManageSceneProtocol.h"

#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/inventory/PlayerInvenScene.h"
#include "net/Request.h"
#include "shell/bars/MainTopUI.h"
#include "shell/global/DataGlobalProtocol.h"
#include "shell/global/GlobalProtocol.h"
#include "team/editor/TeamManageRosterScene.h"
#include "team/scene/InventoryMessages.h"
#include "team/scene/TeamManageScene.h"
#include "team/staff/StaffManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/boxes/NotOpenYet.h"

namespace GProtocol = Net::GProtocol;
using TeamManage::SetInfo;

namespace {

void ShortToast(int stringID) { MessageUI::Active(StringId{stringID}, {.activeTime = kBriefly}); }

void Alert(int stringID, Net::Result result) {
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .title = StringId{925001},
                      .msg = Manage::Utility::GetStringFormat(stringID, result.ToString())});
}

GProtocol::NamedCard Named(const PlayerBase& card) { return {card.uniqueID, card.playerID(), card.isMyPlayer}; }

GProtocol::NamedCard Named(const Ptr<StaffBase>& staff) {
  return staff ? GProtocol::NamedCard{staff->uniqueID, staff->staffID()} : GProtocol::NamedCard();
}

/// In a batting order a pitcher only stands for the pitcher's turn.
GProtocol::NamedCard InLineup(const PlayerBase& card, const SetInfo& setInfo) {
  GProtocol::NamedCard named = Named(card);
  if (card.isPitcher() && !setInfo.isPitcherType()) named.uID = 0;
  return named;
}

/// Leaves as many ids as one request can name, and gives the rest.
std::vector<int> CutOverflow(std::vector<int>& uIDs) {
  auto end = uIDs.begin() + std::min(Count(uIDs), GProtocol::kMostCardsPerRequest);
  std::vector<int> rest(end, uIDs.end());
  uIDs.erase(end, uIDs.end());
  return rest;
}

}  // namespace

void TeamManageSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  if (Take(id, in)) return;
  if (OnRecvEnchant(id, in) || OnRecvTraining(id, in) || OnRecvRankUp(id, in) || OnRecvAwakening(id, in) ||
      OnRecvPotential(id, in) || OnRecvStatsTransfer(id, in) || OnRecvBadgeMessage(id, in) || OnRecvTrade(id, in)) {
    return;
  }
  switch (id) {
    case PROTOCOL_TYPE::A_MANAGE_LOBBY_INFO:
      return RefreshOrAlert(GProtocol::OnRecv_A_MANAGE_LOBBY_INFO(in), 925260);
    case PROTOCOL_TYPE::A_TEAMCARD_SWAPLINEUP:
      return RefreshOrAlert(GProtocol::OnRecv_A_TEAMCARD_SWAPLINEUP(in), 925221);
    case PROTOCOL_TYPE::A_TEAMCARD_SWAPLINEUP_POSITION:
      return RefreshOrAlert(GProtocol::OnRecv_A_TEAMCARD_SWAPLINEUP_POSITION(in), 925220);
    case PROTOCOL_TYPE::A_TEAMCARD_SWAPINVEN:
      return OnRecv_A_TEAMCARD_SWAPINVEN(in);
    case PROTOCOL_TYPE::A_TEAMSTAFF_SWAPINVEN:
      return OnRecv_A_TEAMSTAFF_SWAPINVEN(in);
    case PROTOCOL_TYPE::A_LINEUP_OPTIMIZE:
      return OnRecv_A_LINEUP_OPTIMIZE(in);
    case PROTOCOL_TYPE::A_ROSTER_PURCHASE:
      return OnRecv_A_ROSTER_PURCHASE(in);
    case PROTOCOL_TYPE::A_PLAYER_INVENTORY_EXTEND:
      return OnRecv_A_PLAYER_INVENTORY_EXTEND(in);
    case PROTOCOL_TYPE::A_STAFF_INVENTORY_EXTEND:
      return OnRecv_A_STAFF_INVENTORY_EXTEND(in);
    case PROTOCOL_TYPE::A_TEAMCARD_RELEASE:
      return OnRecv_A_TEAMCARD_RELEASE(in);
    case PROTOCOL_TYPE::A_TEAMSTAFF_RELEASE:
      return OnRecv_A_TEAMSTAFF_RELEASE(in);
    case PROTOCOL_TYPE::A_TEAMCARD_LOCK:
      return OnRecv_A_TEAMCARD_LOCK(in);
    case PROTOCOL_TYPE::A_TEAMSTAFF_LOCK:
      return OnRecv_A_TEAMSTAFF_LOCK(in);
    case PROTOCOL_TYPE::A_TEAMCARD_SKILL_REGRANT:
    case PROTOCOL_TYPE::A_TEAMCARD_PLAYSTYLE_REGRANT:
      GlobalProtocol::OnRecvMessage(id, in);
      return AdjustSubScene();
    case PROTOCOL_TYPE::A_ITEM_DELETE:
    case PROTOCOL_TYPE::A_TEAMCARD_EQUIP_ITEM:
    case PROTOCOL_TYPE::A_TEAMCARD_UNEQUIP_ITEM:
    case PROTOCOL_TYPE::A_EQUIP_ITEM_MIX:
    case PROTOCOL_TYPE::A_EQUIP_DELETE:
    case PROTOCOL_TYPE::A_EQUIP_EVENT_INFO:
    case PROTOCOL_TYPE::A_EQUIP_EXCHANGE_INFO:
    case PROTOCOL_TYPE::A_EQUIP_EXCHANGE_UPDATE:
    case PROTOCOL_TYPE::A_EQUIP_EXCHANGE_REWARD:
    case PROTOCOL_TYPE::A_EQUIP_UNIFORM:
    case PROTOCOL_TYPE::A_UNEQUIP_UNIFORM:
      Net::Answered(MessageId(ToInt(id) - 1));
      return ShowNotOpenYet();
    default:
      return SceneProtocol::OnRecvMessage(id, in);
  }
}

bool TeamManageSceneProtocol::Dispatch(PROTOCOL_TYPE id, PacketRead& in,
                                       const std::map<PROTOCOL_TYPE, Handler>& handlers) {
  auto handler = handlers.find(id);
  if (handler != handlers.end()) (this->*handler->second)(in);
  return handler != handlers.end();
}

void TeamManageSceneProtocol::AdjustSubScene() {
  if (Ptr<TeamManageSubScene> current = scene->sceneMgr.currentSubScene()) current->Adjust();
}

void TeamManageSceneProtocol::RefreshAfterPayment() {
  scene->Refresh();
  MainTopUI::RefreshMyMoney();
}

void TeamManageSceneProtocol::RefreshOrAlert(Net::Result result, int refusal) {
  result.isOK() ? scene->Refresh() : Alert(refusal, result);
}

void TeamManageSceneProtocol::OnSend_R_TEAMCARD_SWAPLINEUP(const SetInfo& setInfo) {
  GProtocol::OnSend_R_TEAMCARD_SWAPLINEUP(setInfo.rosterNo, InLineup(*setInfo.destPlayer(), setInfo),
                                          InLineup(*setInfo.srcPlayer(), setInfo),
                                          setInfo.isPitcherType() || setInfo.isDH());
}

void TeamManageSceneProtocol::OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(const SetInfo& setInfo) {
  GProtocol::OnSend_R_TEAMCARD_SWAPLINEUP_POSITION(setInfo.rosterNo, Named(*setInfo.destPlayer()),
                                                   Named(*setInfo.srcPlayer()), setInfo.isDH());
}

void TeamManageSceneProtocol::OnSend_R_TEAMCARD_SWAPINVEN(const SetInfo& setInfo) {
  GProtocol::OnSend_R_TEAMCARD_SWAPINVEN(setInfo.rosterNo, Named(*setInfo.destPlayer()), Named(*setInfo.srcPlayer()));
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_SWAPINVEN(PacketRead& in) {
  GProtocol::BadgeBonus before;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_SWAPINVEN(in, before);
  AfterChangeOfPlayers(result, before);
  if (!result.isOK()) Alert(925219, result);
}

void TeamManageSceneProtocol::OnSend_R_LINEUP_OPTIMIZE(int rosterNo, bool isBatters,
                                                       const std::vector<OptimizerData>& lineup) {
  GProtocol::OnSend_R_LINEUP_OPTIMIZE(rosterNo, isBatters, lineup);
}

void TeamManageSceneProtocol::OnRecv_A_LINEUP_OPTIMIZE(PacketRead& in) {
  GProtocol::BadgeBonus before;
  Net::Result result = GProtocol::OnRecv_A_LINEUP_OPTIMIZE(in, before);
  AfterChangeOfPlayers(result, before);
  if (!result.isOK()) MessageBoxUI::Open({.msg = Manage::Utility::GetStringFormat(925229, result.ToString())});
}

void TeamManageSceneProtocol::AfterChangeOfPlayers(Net::Result result, const GProtocol::BadgeBonus& before) {
  if (!result.isOK()) return restoreBadges_.CallOnce();
  restoreBadges_ = nullptr;
  scene->Refresh();
  if (GProtocol::BadgeBonus::Of(before.rosterNo) != before) ReportBadgeBonus(before.rosterNo);
}

void TeamManageSceneProtocol::OnSend_R_TEAMSTAFF_SWAPINVEN(const SetInfo& setInfo) {
  Ptr<StaffBase> leaving = setInfo.destStaff, entering = setInfo.srcStaff;
  if (setInfo.isEmptyLineup) entering = std::exchange(leaving, nullptr);
  if (!entering) return Log::Error("OnSend_R_TEAMSTAFF_SWAPINVEN UID/ID is ERROR !!!!!");
  GProtocol::OnSend_R_TEAMSTAFF_SWAPINVEN(setInfo.rosterNo, Named(leaving), Named(entering));
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_SWAPINVEN(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_TEAMSTAFF_SWAPINVEN(in);
  auto editor = scene->sceneMgr.currentSubScene().As<TeamManageRosterScene>();
  if (result.isOK() && editor) editor->setInfo.SetLineupType(editor->playerView());
  RefreshOrAlert(result, 925219);
}

void TeamManageSceneProtocol::OnRecv_A_ROSTER_PURCHASE(PacketRead& in) {
  Net::Result result = GProtocol::OnRecv_A_ROSTER_PURCHASE(in);
  if (!result.isOK()) return Alert(818002, result);
  RefreshAfterPayment();
  ShortToast(925250);
}

void TeamManageSceneProtocol::OnSend_R_PLAYER_INVENTORY_EXTEND(int invenNum) {
  GProtocol::OnSend_R_PLAYER_INVENTORY_EXTEND(invenNum);
}

void TeamManageSceneProtocol::OnRecv_A_PLAYER_INVENTORY_EXTEND(PacketRead& in) {
  int size = 0;
  Net::Result result = GProtocol::OnRecv_A_PLAYER_INVENTORY_EXTEND(in, size);
  if (!result.isOK()) return Alert(925261, result);
  CardManager::Inst().ResetInvenCount(size);
  RefreshAfterPayment();
  MessageUI::Active(StringId{925826});
}

void TeamManageSceneProtocol::OnSend_R_STAFF_INVENTORY_EXTEND(int invenNum) {
  GProtocol::OnSend_R_STAFF_INVENTORY_EXTEND(invenNum);
}

void TeamManageSceneProtocol::OnRecv_A_STAFF_INVENTORY_EXTEND(PacketRead& in) {
  int size = 0;
  Net::Result result = GProtocol::OnRecv_A_STAFF_INVENTORY_EXTEND(in, size);
  if (!result.isOK()) return Alert(941120, result);
  StaffManager::Inst().ResetInvenCount(size);
  RefreshAfterPayment();
  MessageUI::Active(StringId{941121});
}

void TeamManageSceneProtocol::OnSend_R_TEAMCARD_RELEASE(const std::vector<int>& uIDs) {
  DataGlobalProtocol::Inst().OnSend_R_TEAMCARD_RELEASE(uIDs);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_RELEASE(PacketRead& in) {
  static constexpr std::array kRefusals{925013, 925014, 925015, 925016, 925020, 925021};
  CardList released;
  Net::Result result = DataGlobalProtocol::Inst().OnRecv_A_TEAMCARD_RELEASE(in, released);
  if (result.isServerOK()) return scene->Refresh();
  int reason = result.server() - 1;
  MessageUI::Active(StringId{HasIndex(kRefusals, reason) ? kRefusals[reason] : 925829});
}

void TeamManageSceneProtocol::OnSend_R_TEAMSTAFF_RELEASE(const std::vector<int>& uIDs) {
  DataGlobalProtocol::Inst().OnSend_R_TEAMSTAFF_RELEASE(uIDs);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_RELEASE(PacketRead& in) {
  if (DataGlobalProtocol::Inst().OnRecv_A_TEAMSTAFF_RELEASE(in).isClientOK()) RefreshAfterPayment();
}

void TeamManageSceneProtocol::OnSend_R_TEAMCARD_LOCK(std::vector<int> uIDs, bool isLock) {
  std::vector<int> rest = CutOverflow(uIDs);
  if (GProtocol::OnSend_R_TEAMCARD_LOCK(uIDs, isLock).isOK()) cardsToLock_ = std::move(rest);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_LOCK(PacketRead& in) {
  std::vector<int> rest = std::exchange(cardsToLock_, {});
  bool isLock = false;
  CardList changed;
  if (!GProtocol::OnRecv_A_TEAMCARD_LOCK(in, isLock, changed).isOK()) return;
  AdjustSubScene();
  if (!rest.empty()) return OnSend_R_TEAMCARD_LOCK(std::move(rest), isLock);
  ShortToast(isLock ? 929230 : 929231);
}

void TeamManageSceneProtocol::OnSend_R_TEAMSTAFF_LOCK(std::vector<int> uIDs, bool isLock) {
  std::vector<int> rest = CutOverflow(uIDs);
  if (GProtocol::OnSend_R_TEAMSTAFF_LOCK(uIDs, isLock).isOK()) staffToLock_ = std::move(rest);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMSTAFF_LOCK(PacketRead& in) {
  std::vector<int> rest = std::exchange(staffToLock_, {}), changed;
  bool isLock = false;
  if (!GProtocol::OnRecv_A_TEAMSTAFF_LOCK(in, isLock, changed).isOK()) return;
  if (auto inventory = scene->sceneMgr.currentSubScene().As<PlayerInvenScene>()) inventory->Adjust(changed);
  if (!rest.empty()) return OnSend_R_TEAMSTAFF_LOCK(std::move(rest), isLock);
  ShortToast(isLock ? 941118 : 941119);
}
