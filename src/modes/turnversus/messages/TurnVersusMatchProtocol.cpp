#include "modes/turnversus/messages/TurnVersusMatchProtocol.h"

#include "app/frame/AppScene.h"
#include "cards/PlayerBase.h"
#include "match/core/DataManager.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/KeeperReports.h"
#include "match/core/Team.h"
#include "match/core/loading/MatchSections.h"
#include "match/records/GameRecorder.h"
#include "modes/play/GamePlayScene.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/UserBase.h"
#include "user/items/ItemLists.h"
#include "user/trophies/TrophyRoomManager.h"

using namespace Match;
using namespace Match::KeeperReports;
using enum PROTOCOL_TYPE;

namespace TurnVersusMatchProtocol {
namespace {

void WritePlay(PacketWriter& out, const GameManager& game) {
  const GameInfo& info = game.gameInfo;
  const GameKeeper& keeper = *game.gameKeeper;
  const Player& pitcher = *game.defenseTeam->pitcher();
  MatchId win = game.gameRecorder.winPitcherId(), lose = game.gameRecorder.losePitcherId(),
          save = game.gameRecorder.savePitcherId();
  out.Write(uint8_t(info.inningScore()), uint8_t(info.outCount), uint8_t(info.strikeCount), uint8_t(info.ballCount),
            uint8_t(TruncToInt(pitcher.StaminaValue())), int{pitcher.playerBase->pitchCount},
            uint8_t(game.attackTeam->curBattingOrder));
  out.Write(win.id, save.id, lose.id, win.isMyPlayer, lose.isMyPlayer, save.isMyPlayer);
  for (const TeamKeepData* team : {&keeper.awayTeamData, &keeper.homeTeamData}) {
    WriteRecords(out, team->pitcherRecords);
    WriteRecords(out, team->batterRecords);
  }
  WritePlaysAndRunners(out, keeper);
}

}  // namespace

void BindKeeper() {
  GameKeeper::Hooks& hooks = GameKeeper::hooks();
  hooks.onSendTurnEnd.send = hooks.onSendGameEnd.send = OnSend_N_TURNVERSUS_MATCH_TURN_END;
  hooks.onSendInningChange.send = OnSend_R_TURNVERSUS_MATCH_INNING_END;
  hooks.onSendPlayerChange.send = OnSend_R_TURNVERSUS_MATCH_PLAYER_CHANGE;
}

bool OnSend_N_TURNVERSUS_MATCH_TURN_END() {
  GameManager* game = RunningGame();
  auto play = [game](PacketWriter& out) { WritePlay(out, *game); };
  if (!game || !WasSent(N_TURNVERSUS_MATCH_TURN_END, Net::Notify(N_TURNVERSUS_MATCH_TURN_END, play))) return false;
  game->gameKeeper->Reset();
  return true;
}

bool OnSend_R_TURNVERSUS_MATCH_PLAYER_CHANGE(bool isAway, const ChangeList& changeList) {
  return SendPlayerChange(R_TURNVERSUS_MATCH_PLAYER_CHANGE, isAway, changeList);
}

SCENE_ANSWER(GamePlayScene, A_TURNVERSUS_MATCH_PLAYER_CHANGE) {
  if (auto side = ReceivePlayerChange(R_TURNVERSUS_MATCH_PLAYER_CHANGE, in))
    SendHoldCondition(N_TURNVERSUS_MATCH_HOLD_CONDITION, side == Match::FieldType::Away);
}

bool OnSend_R_TURNVERSUS_MATCH_INNING_END() {
  GameManager* game = RunningGame();
  if (!game) return false;
  const GameRecorder& recorder = game->gameRecorder;
  return WasSent(R_TURNVERSUS_MATCH_INNING_END,
                 Net::Request(R_TURNVERSUS_MATCH_INNING_END, uint32_t(TurnVersusManager::matchDataMgr()->gameNo()),
                              game->gameInfo.IsGameEnd(), recorder.winPitcherId().id, recorder.losePitcherId().id,
                              recorder.savePitcherId().id));
}

std::optional<TurnVersus::MatchReward> OnRecv_A_TURNVERSUS_MATCH_INNING_END(PacketRead& in) {
  GameKeeper::UnPauseInningChange();
  if (!AcceptOrTell(R_TURNVERSUS_MATCH_INNING_END, in)) return {};
  TurnVersus::MatchReward reward;
  in.Into(reward.isMatchEnd, reward.addActivePoint);
  auto plays = Net::ReadArray<int, TurnVersus::WeeklyRecord().size()>(in);
  reward.trainingPoint = in.ReadInt32();
  reward.SetReward(in.ReadInt32());
  reward.lstReward = Net::GProtocol::ReadItemUnits(in);
  int64_t gold;
  in.Into(gold, reward.eventRatio);
  reward.lstTrophy = in.ReadIDs();
  for (int left = in.ReadCount(); left > 0; --left) reward.SetMyPlayerBuff(in.ReadInt32());

  TurnVersusManager& turnVs = TurnVersusManager::Inst();
  turnVs.curInningPoint = reward.addActivePoint;
  reward.sumActivePoint = turnVs.weeklyInfo.activePoint += reward.addActivePoint;
  for (int kind = 0; int count : plays) turnVs.weeklyInfo.weeklyRecord[kind++] += count;
  // The screen counts a play when the next batter comes up. Nobody comes up after the last play, so that is counted
  // here, unless the match was left before the answer came.
  if (Instance::gameMgr) turnVs.RefreshActivePoinstList(Instance::gameMgr->gameSituation);
  UserBase& user = UserBase::Inst();
  user.TrainingPoint_Add(reward.trainingPoint);
  user.InitPrevExchange();
  user.Point_Change(gold);
  TrophyRoomManager::Inst().AddTrophies(reward.lstTrophy);
  return reward;
}

bool OnSend_R_TURNVERSUS_MATCH_SAVE() {
  return WasSent(R_TURNVERSUS_MATCH_SAVE, Net::Request(R_TURNVERSUS_MATCH_SAVE));
}

SCENE_ANSWER(GamePlayScene, A_TURNVERSUS_MATCH_SAVE) {
  // If the server has already ended the turn, it can't be saved, but the user can leave it.
  AcceptOrTell(R_TURNVERSUS_MATCH_SAVE, in);
  AppScene::Back(true);
}

}  // namespace TurnVersusMatchProtocol
