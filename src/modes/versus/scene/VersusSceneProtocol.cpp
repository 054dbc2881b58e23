/*
 * Connects to the match's server, joins the match there and turns the server's messages into
 * changes of scene. `OnEnterVersus` starts the connection, `OnSend_R_USER_JOIN` gets its outcome
 * and sends the request to join, and `OnRecv_A_USER_JOIN` shows the start of a new match or goes
 * straight into a running one. After that, a `Ready` status loads the play scene, and a game
 * result leads to the result screen. The mode and the address of the match come from
 * `VersusManager`.
 */
#include "modes/versus/scene/VersusSceneProtocol.h"

#include "app/frame/AppScene.h"
#include "app/frame/BuildConfig.h"
#include "app/sound/AppSound.h"
#include "gamelog/LogStringUtility.h"
#include "gamelog/LogSystem.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/results/MatchResults.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusMatchWaitingBoxUI.h"
#include "modes/versus/messages/JoinMessages.h"
#include "modes/versus/messages/ResultMessages.h"
#include "modes/versus/messages/VersusMessages.h"
#include "modes/versus/scene/VersusScene.h"
#include "net/GlobalProtocol.h"
#include "net/NetworkManager.h"
#include "net/Packet.h"
#include "platform/ServiceModule.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/WaitingUI.h"
#include "user/UserBase.h"

using namespace Net;
using Type = VersusSubScene::Type;
using Versus::eModeType;

namespace {

// Used both when the server reports `Ready` and when the user rejoins a running match, so the
// music and the bars are switched off here for both.
void PlayBall() {
  AppScene::Load(SceneType::GamePlayScene);
  AppSound::StopBGMSound();
  MainTopUI::Active(false);
  MainBottomUI::InActive();
}

int GameSubMode() { return VersusManager::Inst().curModeType == eModeType::Friendly ? 2 : 1; }

/// What is at stake in a match, as an `eBalanceType`: points, promotion or demotion. 0 for friendly matches.
int BalanceOf(const VersusInfo& mode, bool isNowPoint) {
  return mode.modeType() == eModeType::Friendly ? 0 : ToInt(mode.GetBalance(isNowPoint));
}

void TellStart() {
  VersusManager& versus = VersusManager::Inst();
  // Without a current record there is nothing to describe, so no log is sent.
  if (!versus.vsCurrent()) return;
  const VersusInfo& mode = *versus.vsCurrent();
  Log::LogStringUtility synergies;
  if (auto team = versus.matchDataMgr->userTeamInfo()) {
    for (int id : team->synergyIDs.synergyIDs) synergies.Add("VersusSynergyList", id);
  }
  Log::LogSystem::OnSend_VersusMatchStart_Log(GameSubMode(), 0, ToInt(mode.inningType()), mode.playType(),
                                              int(versus.matchID), mode.playRoster(), mode.nowRankPoint(),
                                              mode.setInfo.btActionType(), BalanceOf(mode, true),
                                              synergies.ToStringComma("VersusSynergyList"));
}

// Logs the change in points as new minus old: going from 1200 to 1215 gives a change of 15 and a
// total of 1215. A missing opponent is logged as team 0.
void TellEnd(const VersusMatchResult& match) {
  const VersusManager& versus = VersusManager::Inst();
  const VersusInfo& mode = *match.vsInfo;
  auto opponent = versus.matchDataMgr->teamMgr->GetAITeam();
  Log::LogSystem::OnSend_VersusMatchEnd_Log(
      TruncToInt(match.playTime.totalMinutes()), int(versus.matchID), std::to_string(GameSubMode()),
      ToInt(mode.inningType()), mode.playType(), std::to_string(match.result), mode.rateInfo.nNowSuccessiveCount,
      mode.playRoster(), opponent ? opponent->teamID : 0, mode.nowRankPoint() - mode.oldRankPoint(),
      mode.nowRankPoint(), BalanceOf(mode, false), ToInt(mode.modeType()));
}

}  // namespace

void VersusSceneProtocol::Initialize(VersusScene& owner) {
  SceneProtocol::Initialize(owner);
  // Only registers the receiver and connects to nothing; `OnEnterVersus` registers it again before
  // it connects.
  NetworkManager::Inst().CallBackRecvAx({this, &VersusSceneProtocol::OnRecvMessageAX});
}

void VersusSceneProtocol::OnSene_R_VERSUS_RANKING_USER(Match::PlayType playType, Versus::eRankType rankType,
                                                       int pageNumber) {
  // The page is remembered only if the request succeeded, so a failed one leaves `eKind` as it
  // was.
  if (GProtocol::OnSene_R_VERSUS_RANKING_USER(playType, rankType).isOK()) eKind = Versus::eRankKind(pageNumber);
}

void VersusSceneProtocol::OnEnterVersus(MsgID id) {
  if (id != MsgID::Ok) return AppScene::ForceLoad(SceneType::MainMenuScene);
  const VersusManager& versus = VersusManager::Inst();
  NetworkManager& network = NetworkManager::Inst();
  // The order matters: `ConnectToServerEx` is given only the kind of server, so the address has to
  // be stored first, and the receiver has to be in place before the first message can arrive.
  network.UpdateServerInfo(SERVER_TYPE::ASERVER, versus.matchNetIP, versus.matchNetPort);
  network.CallBackRecvAx({this, &VersusSceneProtocol::OnRecvMessageAX});
  WaitingUI::Active(true);
  network.ConnectToServerEx({this, &VersusSceneProtocol::OnSend_R_USER_JOIN}, SERVER_TYPE::ASERVER);
}

void VersusSceneProtocol::OnSend_R_USER_JOIN(const NetworkResult& result) {
  constexpr StringId kCouldNotConnect{912104};
  // Comes before the check, so that the waiting screen from `OnEnterVersus` goes away after a
  // failure, too.
  WaitingUI::Active(false);
  if (!result.bResult) {
    Log::Error("##Network connect failed!!");
    MessageUI::Active(kCouldNotConnect);
    return AppScene::ForceLoad(SceneType::MainMenuScene);
  }
  // The last argument depends on the sub-scene shown at this moment, not on `curModeType`: it is
  // true only in the lobby for simulated matches.
  GProtocol::OnSend_R_USER_JOIN(ServiceModule::GetPID(), BuildConfig::VersionName(),
                                uint8_t(BuildConfig::buildMarket()), scene->sceneMgr.IsState(Type::VersusSimul));
}

void VersusSceneProtocol::OnRecvMessageAX(PROTOCOL_TYPE_AX id, PacketRead& in) {
  using enum PROTOCOL_TYPE_AX;
  switch (id) {
    case A_USER_JOIN:
      return OnRecv_A_USER_JOIN(in);
    case E_PLAYER_STATUS:
      return void(GProtocol::OnRecv_E_PLAYER_STATUS(in));
    case E_MATCH_STATUS:
      // A status other than `Ready`, or one that could not be read, is dropped without effect.
      if (Match::MatchStatus status;
          GProtocol::OnRecv_E_MATCH_STATUS(in, status).isOK() && status == Match::MatchStatus::Ready)
        PlayBall();
      return;
    case E_MATCH_LATENCY:
      // Sends the received `time` back unchanged; `gap` is read but not used here.
      if (uint32_t time, gap; GProtocol::OnRecv_E_MATCH_LATENCY(in, time, gap).isOK())
        GProtocol::OnSend_N_MATCH_LATENCY(time);
      return;
    case E_MATCH_GAME_RESULT:
      if (Packet::IsLock(id)) OnRecv_E_MATCH_GAME_RESULT(in);
      return;
    default:
      return GlobalProtocol::OnRecvMessageAx(id, in);
  }
}

void VersusSceneProtocol::OnRecv_A_USER_JOIN(PacketRead& in) {
  constexpr StringId kHasEnded{912123}, kCouldNotJoin{912053};
  VersusMatchWaitingBoxUI::Close();
  VersusManager& versus = VersusManager::Inst();
  Result result = GProtocol::OnRecv_A_USER_JOIN(in);
  if (result.isOK()) {
    // A match past its beginning is one the user comes back to, so the start screen and the log of
    // the start are skipped.
    if (!versus.isBeforeMatch()) return PlayBall();
    UserBase::Inst().InitPrevExchange();
    TellStart();
    scene->sceneMgr.ChangeState(Type::MatchStart);
    return;
  }

  NetworkManager::Inst().Disconnect(SERVER_TYPE::ASERVER);
  // Only a simulated match that the server does not know counts as ended and leads to the game
  // modes. The same answer in another mode, or any other error, shows the general message and
  // returns to the lobby.
  bool isSimulationGone = result.server() == GProtocol::kNoSuchMatch && versus.curModeType == eModeType::Simulation;
  MessageUI::Active(isSimulationGone ? kHasEnded : kCouldNotJoin, {.activeTime = 1});
  if (isSimulationGone) return AppScene::ForceLoad(SceneType::GameModeScene);
  scene->ReturnToLobby();
}

void VersusSceneProtocol::OnRecv_E_MATCH_GAME_RESULT(PacketRead& in) {
  VersusMatchResult result;
  // A result that cannot be read is neither logged nor shown, and the current sub-scene stays.
  if (!GProtocol::OnRecv_E_MATCH_GAME_RESULT(in, result).isOK()) return;
  UserBase::Inst().InitPrevExchange();
  TellEnd(result);
  bool isFriendly = VersusManager::Inst().curModeType == eModeType::Friendly;
  scene->sceneMgr.ChangeState(isFriendly ? Type::FriendShipResult : Type::MatchResult);
}
