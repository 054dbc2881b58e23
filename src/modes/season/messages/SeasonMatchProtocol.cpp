/*
 * Connects a running season match to the server. `BindKeeper` hangs the senders below into the
 * match's `GameKeeper`, which calls them as the game goes on. A turn's packet is made from the
 * game's state and the data the keeper has gathered since its last reset; once it is sent, the
 * keeper is emptied and the local resume info is brought up to date. Inning and player changes are
 * requests, whose answers arrive in the handlers here.
 */
#include "modes/season/messages/SeasonMatchProtocol.h"

#include "cards/PlayerBase.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/KeeperReports.h"
#include "match/core/Team.h"
#include "match/core/loading/MatchSections.h"
#include "match/records/GameRecorder.h"
#include "modes/play/GamePlayScene.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/derby/match/HRDerbyMatchProtocol.h"
#include "net/Request.h"

using namespace Match;
using namespace Match::KeeperReports;
using enum PROTOCOL_TYPE;

namespace SeasonMatchProtocol {
namespace {

PlayType PlayTypeOf(const GameManager& game) {
  PlayModuleType module = game.curModuleType();
  // Any module other than the two named ones counts as `Play`.
  return module == PlayModuleType::SingleAI     ? PlayType::Relay
         : module == PlayModuleType::SingleView ? PlayType::View
                                                : PlayType::Play;
}

void WriteCount(PacketWriter& out, const GameManager& game) {
  const GameInfo& info = game.gameInfo;
  // The defending team must have a pitcher here, as the pointer is used without a test.
  const Player& pitcher = *game.defenseTeam->pitcher();
  // Most values are narrowed to a byte. Stamina loses its fraction first, so 57.9 is sent as 57.
  out.Write(uint8_t(PlayTypeOf(game)), uint8_t(info.inningScore()), uint8_t(TruncToInt(pitcher.StaminaValue())),
            int{pitcher.playerBase->pitchCount}, uint8_t(game.attackTeam->curBattingOrder), uint8_t(info.outCount),
            uint8_t(info.strikeCount), uint8_t(info.ballCount));
}

void WriteNewRecords(PacketWriter& out, const GameKeeper& keeper) {
  // The home team comes first, and within a team the pitchers come before the batters.
  for (const TeamKeepData* team : {&keeper.homeTeamData, &keeper.awayTeamData}) {
    WriteRecords(out, team->pitcherRecords);
    WriteRecords(out, team->batterRecords);
  }
  // Streaks are written for the user's side only, so their place in the packet doesn't depend on
  // whether he plays at home.
  if (keeper.gameMgr.homeTeam->isMyTeam()) WriteRecords(out, keeper.homeTeamData.streakRecords);
  if (keeper.gameMgr.awayTeam->isMyTeam()) WriteRecords(out, keeper.awayTeamData.streakRecords);
}

void WritePitchersOfRecord(PacketWriter& out, const GameRecorder& recorder) {
  std::array pitchers{recorder.winPitcherId(), recorder.losePitcherId(), recorder.savePitcherId()};
  // The three ids come first and then the three flags, both in the order win, lose, save.
  for (MatchId pitcher : pitchers) out.Write(pitcher.id);
  for (MatchId pitcher : pitchers) out.Write(pitcher.isMyPlayer);
}

void WriteTurn(PacketWriter& out, GameManager& game) {
  GameKeeper& keeper = *game.gameKeeper;
  WriteCount(out, game);
  WriteNewRecords(out, keeper);
  WritePlaysAndRunners(out, keeper);
  WritePitchersOfRecord(out, game.gameRecorder);
  WriteStamina(out, keeper.userTeamData().pitcherStamina);
}

void NoteInning(const GameInfo& info) { SeasonManager::Inst().resumeInfo.SetInning(info.inning(), info.inningType()); }

}  // namespace

void BindKeeper() {
  GameKeeper::Hooks& hooks = GameKeeper::hooks();
  // The end of a game is reported with the same message as the end of a turn.
  hooks.onSendTurnEnd.send = hooks.onSendGameEnd.send = OnSend_N_SEASON_INGAME_TURNEND;
  hooks.onSendInningChange.send = OnSend_R_SEASON_INGAME_INNING_CHANGE;
  hooks.onSendPlayerChange.send = OnSend_R_SEASON_INGAME_PLAYER_CHANGE;
  hooks.onSendPlayType.send = OnSend_N_SEASON_PLAYTYPE;
  // The home run derby has senders of its own, which are bound along with these.
  HRDerbyMatchProtocol::BindKeeper();
}

bool OnSend_N_SEASON_INGAME_TURNEND() {
  GameManager* game = RunningGame();
  // The lambda may hold a null pointer at this point. It is used only inside `Notify`, which the
  // test of `game` in the next line guards.
  auto turn = [game](PacketWriter& out) { WriteTurn(out, *game); };
  if (!game || !WasSent(N_SEASON_INGAME_TURNEND, Net::Notify(N_SEASON_INGAME_TURNEND, turn))) return false;
  NoteInning(game->gameInfo);
  SeasonManager::Inst().resumeInfo.SetScore(game->gameInfo.awayScore(), game->gameInfo.homeScore());
  // Emptying the keeper comes last and only after a successful send. Otherwise the turn's records
  // would be lost; without it they would be sent again with the next turn.
  game->gameKeeper->Reset();
  return true;
}

bool OnSend_R_SEASON_INGAME_INNING_CHANGE() { return SendInningChange(R_SEASON_INGAME_INNING_CHANGE); }

SCENE_ANSWER(GamePlayScene, A_SEASON_INGAME_INNING_CHANGE) {
  // The game waits for this answer, so it is released before the result is examined. A refusal
  // therefore doesn't leave it paused.
  GameKeeper::UnPauseInningChange();
  if (!AcceptOrTell(R_SEASON_INGAME_INNING_CHANGE, in)) return;
  CheckInning(R_SEASON_INGAME_INNING_CHANGE, in);
  // The match may be gone by the time the answer comes.
  if (GameManager* game = RunningGame()) NoteInning(game->gameInfo);
}

bool OnSend_R_SEASON_INGAME_PLAYER_CHANGE(bool isAway, const ChangeList& changeList) {
  return SendPlayerChange(R_SEASON_INGAME_PLAYER_CHANGE, isAway, changeList);
}

SCENE_ANSWER(GamePlayScene, A_SEASON_INGAME_PLAYER_CHANGE) {
  // A refused change yields no side and ends here. An accepted one is followed by the hold
  // condition of the side that changed.
  if (auto side = ReceivePlayerChange(R_SEASON_INGAME_PLAYER_CHANGE, in))
    OnSend_N_SEASON_UPDATE_HOLD_CONDITION(side == Match::FieldType::Away);
}

bool OnSend_N_SEASON_UPDATE_HOLD_CONDITION(bool isAway) {
  return SendHoldCondition(N_SEASON_UPDATE_HOLD_CONDITION, isAway);
}

bool OnSend_N_SEASON_PLAYTYPE(PlayType type) {
  return WasSent(N_SEASON_PLAYTYPE, Net::Notify(N_SEASON_PLAYTYPE, uint8_t(type)));
}

}  // namespace SeasonMatchProtocol
