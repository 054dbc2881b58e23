#include "cards/CardResults.h"
#include "economy/ads/AdMessages.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "team/recruit/confirm/PlayerRecruitCommonPopupUI.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "team/recruit/scouting/PlayerRecruitScoutScene.h"
#include "team/recruit/scouting/ScoutManager.h"
#include "team/recruit/scouting/ScoutMessages.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

using namespace Net;

namespace {

/// How a scout's search ended, as the game-event log numbers it.
enum Outcome { kTooLate, kRecruited, kReleased };

constexpr StringId kScouting{931000}, kTextNotFound{931020}, kTextRecruitedAlready{931021}, kTextMoneyShort{931022},
    kTextNoRoom{931023}, kTextReleased{931025}, kTextRecruited{931026};

/// The page of the scouts; null while another sub-scene is open.
Ptr<PlayerRecruitScoutScene> ScoutingOf(const Ref<PlayerRecruitScene>& scene) {
  return scene->Shown<PlayerRecruitScoutScene>();
}

}  // namespace

SCENE_ANSWER(PlayerRecruitScene, A_SCOUT_INFO) {
  if (Result result = GProtocol::OnRecv_A_SCOUT_INFO(in); !result.isOK()) return Refuse(result);
  if (auto scouting = ScoutingOf(scene)) scouting->RefreshScouterInfo();
  if (ScoutManager::Inst().IsActiveFreeADEventByAllKind())
    GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, ADCategory::Scout);
}

SCENE_ANSWER(PlayerRecruitScene, A_SCOUT_DETAIL_INFO) {
  if (Result result = GProtocol::OnRecv_A_SCOUT_DETAIL_INFO(in); !result.isOK())
    return Refuse(result, {{GProtocol::ScoutRefusal::NoScout, kTextReleased}});
  if (auto scouting = ScoutingOf(scene)) scouting->RefreshScoutPlayerInfo();
}

SCENE_ANSWER(PlayerRecruitScene, A_SCOUT_DISPATCH) {
  if (Result result = GProtocol::OnRecv_A_SCOUT_DISPATCH(in); !result.isOK())
    return Refuse(result, {{GProtocol::DispatchRefusal::NotPaid, kTextMoneyShort}, {kAnyOther, kTextNotFound}});
  MainTopUI::RefreshMyMoney();
  Log::LogSystem::OnSend_PlayerScout_Log(ScoutManager::Inst().selectedScouterIndex);
  if (auto scouting = ScoutingOf(scene)) scouting->RefreshScoutPlayerInfo();
}

SCENE_ANSWER(PlayerRecruitScene, A_SCOUT_RECRUIT) {
  using enum GProtocol::ScoutRefusal;
  ScoutPlayerInfo recruit;
  if (Result result = GProtocol::OnRecv_A_SCOUT_RECRUIT(in, recruit); !result.isOK()) {
    if (result == RecruitedAlready) {
      UserBase::Inst().InitPrevExchange();
      Log::LogSystem::OnSend_PlayerGet_Scout_Log(recruit.btScoutKind, kTooLate, 0, 0);
    }
    return RefuseInBox(result,
                       {{NoScout, kTextNotFound},
                        {RecruitedAlready, kTextRecruitedAlready},
                        {TooLittleGold, kTextMoneyShort},
                        {NoRoom, kTextNoRoom}},
                       kScouting);
  }
  MainTopUI::RefreshMyMoney();
  Log::LogSystem::OnSend_PlayerGet_Scout_Log(recruit.btScoutKind, kRecruited, recruit.nPlayerUID, recruit.btEnchant);
  recruit.IsFullInven ? void(MessageBoxUI::Open({.title = kScouting, .msg = kTextNoRoom}))
                      : MessageUI::Active(kTextRecruited);
  if (auto scouting = ScoutingOf(scene)) scouting->RefreshScouterInfo();
}

SCENE_ANSWER(PlayerRecruitScene, A_SCOUT_RELEASE) {
  int scoutKind = 0;
  if (!GProtocol::OnRecv_A_SCOUT_RELEASE(in, scoutKind).isOK()) return;
  Log::LogSystem::OnSend_PlayerGet_Scout_Log(scoutKind, kReleased, 0, 0);
  MessageUI::Active(kTextReleased, {.activeTime = 2});
  auto scouting = ScoutingOf(scene);
  if (!scouting) return;
  PlayerRecruitCommonPopupUI::Close();
  scouting->RefreshScouterInfo();
}
