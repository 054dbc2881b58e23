#include "modes/versus/scene/VersusSceneProtocol.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "menu/guide/GuideUtility.h"
#include "menu/guide/GuideViewUI.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/boxes/VersusHistoryBoxUI.h"
#include "modes/versus/boxes/VersusRecordBoxUI.h"
#include "modes/versus/boxes/VersusRecordMissionBoxUI.h"
#include "modes/versus/boxes/VersusWeeklyRewardBoxUI.h"
#include "modes/versus/friendly/FriendShipMatchMain.h"
#include "modes/versus/lobby/VersusMatchWaitingBoxUI.h"
#include "modes/versus/lobby/VersusModeScene.h"
#include "modes/versus/lobby/VersusQuestions.h"
#include "modes/versus/messages/FriendRoomMessages.h"
#include "modes/versus/messages/VersusMessages.h"
#include "modes/versus/scene/VersusScene.h"
#include "modes/versus/widgets/EffectVersusRecordMission.h"
#include "net/NetworkManager.h"
#include "shell/bars/MainTopUI.h"
#include "shell/global/DataGlobalProtocol.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;
using Manage::Utility::GetStringFormat;

namespace {

constexpr float kGlance = 1;
constexpr StringId kMissionRefused{933110};

Versus::eModeType CurrentMode() { return VersusManager::Inst().curModeType; }

void OnJoinAnswered(Result result) {
  enum { kQueued, kInAMatch, kNoTicket, kBadRoster, kAlreadyQueued, kOffline };
  switch (result.server()) {
    case kQueued:
      return;
    case kInAMatch:
      MessageBoxUI::Open({.msg = StringId{912041}});
      break;
    case kNoTicket:
      Versus::OfferTicketShop();
      break;
    case kBadRoster:
      MessageBoxUI::Open({.msg = StringId{912043}});
      break;
    case kAlreadyQueued:
      MessageUI::Active(StringId{912044}, {kGlance});
      break;
    case kOffline:
      MessageBoxUI::Open({.msg = StringId{912113}});
      break;
    default:
      MessageBoxUI::Open({.msg = GetStringFormat(912045, result.server())});
  }
  VersusMatchWaitingBoxUI::Close();
}

void OnCancelAnswered(Result result) {
  constexpr int kAlreadyPaired = 3;
  std::string refusal = GetStringFormat(912046, result.server());
  if (result.server() >= kAlreadyPaired) return void(MessageBoxUI::Open({.msg = refusal}));
  VersusMatchWaitingBoxUI::Close();
  if (!result.isOK()) MessageUI::Active(refusal, {kGlance});
}

/// Whatever the server's reason, no opponent will come.
void OnSearchWithdrawn(Result reason) {
  VersusMatchWaitingBoxUI::Close();
  MessageBoxUI::Open({.msg = GetStringFormat(912051, reason.server())});
}

void ChangeMission(int season, uint8_t mode, uint8_t mission, uint8_t changeCount) {
  GProtocol::OnSend_R_VERSUS_RECORD_MISSION_CHANGE(season, mode, mission, changeCount);
}

void OnMissionsAnswered(Result result) {
  if (!result.isOK()) return MessageUI::Active(kMissionRefused);
  VersusRecordMissionBoxUI::OpenRecord(CurrentMode(), &ChangeMission);
}

void OnMissionChanged(Result result) {
  if (!result.isOK()) return MessageUI::Active(kMissionRefused);
  MainTopUI::RefreshMyMoney();
  EffectVersusRecordMission::Open();
  VersusRecordMissionBoxUI::StartRefresh();
}

bool HasUnreadGuide() {
  int scene = ToInt(AppScene::sceneType());
  return Guide::App::Utility::IsActiveGuideByScene(scene) && !UserBase::Inst().CheckGuideScene(scene);
}

}  // namespace

void VersusSceneProtocol::Initialize(VersusScene& owner) {
  SceneProtocol::Initialize(owner);
  NetworkManager::Inst().CallBackRecvAx({this, &VersusSceneProtocol::OnRecvMessageAX});
}

void VersusSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  switch (id) {
    case A_VERSUS_INFO:
      return OnRecv_A_VERSUS_INFO(in);
    case E_VERSUS_WEEKLY_REWARD:
      return OnRecv_E_VERSUS_WEEKLY_REWARD(in);
    case E_VERSUS_WEEKLY_REWARD_EX:
      GProtocol::OnRecv_E_VERSUS_WEEKLY_REWARD_EX(in);
      return MainTopUI::RefreshMyMoney();
    case A_VERSUS_HISTORY:
      // The answer to this opens the box.
      if (GProtocol::OnRecv_A_VERSUS_HISTORY(in).isOK()) GProtocol::OnSend_R_VERSUS_PLAYER_RECORD();
      return;
    case A_VERSUS_PLAYER_RECORD:
      return OnRecv_A_VERSUS_PLAYER_RECORD(in);
    case A_VERSUS_RANKING_USER:
      return OnRecv_A_VERSUS_RANKING_USER(in);
    case A_VERSUS_TICKET:
      return OnRecv_A_VERSUS_TICKET(in);
    case E_VERSUS_COMMERCIAL_UPDATE:
      GProtocol::OnRecv_E_VERSUS_COMMERCIAL_UPDATE(in);
      if (auto* lobby = scene->sceneMgr.currentScene<VersusModeScene>()) lobby->Refresh();
      return;

    case A_VERSUS_RECORD_MISSION_INFO:
      return OnMissionsAnswered(GProtocol::OnRecv_A_VERSUS_RECORD_MISSION_INFO(in));
    case A_VERSUS_RECORD_MISSION_CHANGE:
      return OnMissionChanged(GProtocol::OnRecv_A_VERSUS_RECORD_MISSION_CHANGE(in));
    case E_VERSUS_WEEKLY_RECORD_MISSION_RENEW:
      return OnRecv_E_VERSUS_WEEKLY_RECORD_MISSION_RENEW(in);

    case A_VERSUS_AI_JOIN:
      return OnJoinAnswered(GProtocol::OnRecv_A_VERSUS_AI_JOIN(in));
    case A_VERSUS_JOIN:
      return OnJoinAnswered(GProtocol::OnRecv_A_VERSUS_JOIN(in));
    case A_VERSUS_CANCEL:
      return OnCancelAnswered(GProtocol::OnRecv_A_VERSUS_CANCEL(in));
    case E_VERSUS_CANCEL:
      return OnSearchWithdrawn(GProtocol::OnRecv_E_VERSUS_CANCEL(in));
    case E_VERSUS_MATCHING:
      return OnRecv_E_VERSUS_MATCHING(in);
    case E_VERSUS_MATCHSTART:
      return void(GProtocol::OnRecv_E_VERSUS_MATCHSTART(in));

    case E_EXERCISE_MATCH_INFO:
      return OnRoomChanged(GProtocol::OnRecv_E_EXERCISE_MATCH_INFO(in));
    case E_EXERCISE_PLAYER_INFO:
      return OnRoomChanged(GProtocol::OnRecv_E_EXERCISE_PLAYER_INFO(in));
    case E_EXERCISE_READY:
      return OnRoomChanged(GProtocol::OnRecv_E_EXERCISE_READY(in));
    case E_EXERCISE_START:
      return void(GProtocol::OnRecv_E_EXERCISE_START(in));
    case A_EXERCISE_PLAYER_EXIT:
      GProtocol::OnRecv_A_EXERCISE_PLAYER_EXIT(in);
      return OnRoomLeft(true);
    case E_EXERCISE_PLAYER_EXIT:
      return OnRoomLeft(false);

    default:
      return SceneProtocol::OnRecvMessage(id, in);
  }
}

void VersusSceneProtocol::OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, Versus::eRankType rankType,
                                                       int pageNumber) {
  if (GProtocol::OnSene_R_VERSUS_RANKING_USER(playType, rankType).isOK()) eKind = Versus::eRankKind(pageNumber);
}

void VersusSceneProtocol::OnRecv_A_VERSUS_INFO(PacketRead& in) {
  GProtocol::OnRecv_A_VERSUS_INFO(in);
  if (auto* lobby = scene->sceneMgr.currentScene<VersusModeScene>()) {
    lobby->Refresh();
    lobby->SendComercialInfo();
  }
}

void VersusSceneProtocol::OnRecv_E_VERSUS_WEEKLY_REWARD(PacketRead& in) {
  Versus::eModeType mode;
  GProtocol::OnRecv_E_VERSUS_WEEKLY_REWARD(in, mode);
  if (VersusInfo* info = VersusManager::Inst().GetVersusInfo(mode)) {
    VersusWeeklyRewardBoxUI::Open(*info);
    info->isPrevResultValid = false;
  }
  scene->RefreshUI();
  MainTopUI::RefreshMyMoney();
}

void VersusSceneProtocol::OnRecv_A_VERSUS_PLAYER_RECORD(PacketRead& in) {
  GProtocol::OnRecv_A_VERSUS_PLAYER_RECORD(in);
  VersusRecordBoxUI::OpenRecord(CurrentMode());
  scene->RefreshUI();
}

void VersusSceneProtocol::OnRecv_A_VERSUS_RANKING_USER(PacketRead& in) {
  Versus::UserRankList ranking;
  GProtocol::OnRecv_A_VERSUS_RANKING_USER(in, ranking);
  Ref<VersusHistoryBoxUI> box = VersusHistoryBoxUI::OpenRank(ranking, eKind);
  if (!box) return;
  box->onChangeRankTab = {this, &VersusSceneProtocol::OnSene_R_VERSUS_RANKING_USER};
  box->onLineupView = [](int userKey, uint8_t division) {
    DataGlobalProtocol::Inst().OnSend_R_USER_LINEUP(userKey, division);
  };
}

void VersusSceneProtocol::OnRecv_A_VERSUS_TICKET(PacketRead& in) {
  if (Result result = GProtocol::OnRecv_A_VERSUS_TICKET(in); !result.isOK())
    return Log::Error("#Network : A_VERSUS_TICKET error({0})", result.server());
  if (auto* lobby = scene->sceneMgr.currentScene<VersusModeScene>()) lobby->RefreshADInfo();
}

void VersusSceneProtocol::OnRecv_E_VERSUS_WEEKLY_RECORD_MISSION_RENEW(PacketRead& in) {
  if (!GProtocol::OnRecv_E_VERSUS_WEEKLY_RECORD_MISSION_RENEW(in).isOK()) return;
  scene->RefreshUI();
  if (HasUnreadGuide()) {
    GuideViewUI::endEff = &EffectVersusRecordMission::Open;
  } else if (!VersusManager::Inst().vsCurrent()->bIsNewWeek) {
    EffectVersusRecordMission::Open();
  }
}

void VersusSceneProtocol::OnRoomChanged(Result result) {
  auto* room = scene->sceneMgr.currentScene<FriendShipMatchMain>();
  if (room && result.isOK()) room->Refresh();
}

void VersusSceneProtocol::OnRoomLeft(bool isByUser) {
  VersusManager::Inst().OnStatus(Versus::eStatus::None);
  if (auto* room = scene->sceneMgr.currentScene<FriendShipMatchMain>()) isByUser ? room->OnExit() : room->outPlayer();
}
