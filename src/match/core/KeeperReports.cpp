#include "match/core/KeeperReports.h"

#include "app/frame/Assert.h"
#include "app/text/TextUtility.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/loading/MatchSections.h"
#include "match/records/GameRecorder.h"
#include "net/Request.h"
#include "ui/boxes/MessageUI.h"

namespace Match::KeeperReports {

GameManager* RunningGame() {
  if (Instance::gameMgr && Instance::gameMgr->gameKeeper) return Instance::gameMgr.get();
  LogMistake();
  return nullptr;
}

bool WasSent(PROTOCOL_TYPE id, Net::Result result) {
  if (result == Net::Result::Failed) Log::Error("[INGAME] OnSend_{0} error!", id);
  return result.isOK();
}

static void TellRefusal(PROTOCOL_TYPE request, Net::Result result) {
  constexpr StringId kRefused{825000};
  Log::Error("[INGAME] OnRecv_{0} :: ReturnNo = {1}", PROTOCOL_TYPE(ToInt(request) + 1), result.ToString());
  MessageUI::Active(Manage::Utility::GetStringFormat(kRefused, result.server()), {.isAlert = true});
}

bool AcceptOrTell(PROTOCOL_TYPE request, PacketRead& in) {
  Net::Result result = Net::Answer(request, in);
  if (!result.isOK()) TellRefusal(request, result);
  return result.isOK();
}

void WritePlaysAndRunners(PacketWriter& out, const GameKeeper& keeper) {
  WriteSituations(out, keeper.situations(), SituationForm::Brief);
  RunnerData runners;
  std::ranges::transform(kRunnerRoles, runners.begin(), [&](auto role) { return keeper.GetRunnerData(role); });
  WriteRunners(out, runners);
}

bool SendInningChange(PROTOCOL_TYPE request) {
  GameManager* game = RunningGame();
  return game && WasSent(request, Net::RequestWith({.waiting = false}, request, uint8_t(game->gameInfo.inningType()),
                                                   uint8_t(game->gameInfo.inning())));
}

void CheckInning(PROTOCOL_TYPE request, PacketRead& in) {
  int half = in.ReadByte(), inning = in.ReadByte();
  GameManager* game = RunningGame();
  if (game && (half != ToInt(game->gameInfo.inningType()) || inning != game->gameInfo.inning()))
    Log::Error("[INGAME] OnRecv_{0} error!", PROTOCOL_TYPE(ToInt(request) + 1));
}

bool SendPlayerChange(PROTOCOL_TYPE request, bool isAway, const ChangeList& changeList) {
  return WasSent(request, Net::Request(request, !isAway, [&](PacketWriter& out) { WriteChanges(out, changeList); }));
}

std::optional<FieldType> ReceivePlayerChange(PROTOCOL_TYPE request, PacketRead& in) {
  std::optional<FieldType> side;
  ChangeList changes;
  Net::Result result = Net::Answer(request, in);
  if (result.isOK()) {
    side = FieldType(in.ReadInRange(0, ToInt(FieldType::Home)));
    changes = ReadChanges(in);
  }
  GameManager* game = RunningGame();
  if (!game) return {};
  if (side) game->ChangePlayer(*side, changes);
  // Even without a change, this state leads from the pause back to the batter.
  game->SetGameState(StateType::ChangePlayer, true);
  // The refusal is shown last, because the end of the pause closes any message on the screen.
  if (!side) TellRefusal(request, result);
  return side;
}

bool SendHoldCondition(PROTOCOL_TYPE notice, bool isAway) {
  GameManager* game = RunningGame();
  if (!game) return false;
  const TeamRecorder& team = isAway ? game->gameRecorder.awayTeam : game->gameRecorder.homeTeam;
  return WasSent(notice, Net::Notify(notice, !isAway, uint8_t(team.holdCondition)));
}

}  // namespace Match::KeeperReports
