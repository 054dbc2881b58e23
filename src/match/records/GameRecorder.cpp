/*
 * Takes the events of a match as static calls and passes them to the recorders of the players
 * concerned. What a pitcher allows is also counted in a separate record for the half-inning.
 * Situations go to the play-by-play, and `OnSendRecord` hands changed statistics to the game
 * keeper. Calls that need the match itself go through `current`, which `Initialize` sets and
 * `Destroy` clears; without it they do nothing.
 */
#include "match/records/GameRecorder.h"

#include "cards/PlayerBase.h"
#include "match/core/GameKeeper.h"
#include "match/core/GameManager.h"
#include "match/core/GameSituation.h"
#include "match/core/Team.h"

namespace Match {
namespace {

using Pitching = PitcherRecord::Type;

// Null stands both for no player and for a player without a recorder, so callers need only one
// check.
PlayerRecorder* RecorderOf(GameRecorder::Who player) { return player ? player->recorder.get() : nullptr; }

// `Args` is deduced from the event and again from the values, and the two must agree exactly: an
// event that takes an `int` needs an `int`, not a `short`.
template <class... Args>
void Tell(GameRecorder::Who player, void (PlayerRecorder::*event)(Args...), Args... args) {
  if (PlayerRecorder* recorder = RecorderOf(player)) (recorder->*event)(args...);
}

void CountInInning(Pitching counter) { GameRecorder::InningPitcherRecord().AddRecord(counter, 1); }

// Passes on the current total, not the change: after a pitcher's second strikeout it is 2, not 1.
// The record must therefore be updated before this is called. Nothing is kept if the match has no
// keeper, or the keeper has no team for this user.
template <class Type, class Add>
void Keep(const GameManager& game, const PlayerRecorder& player, Type type, Add add) {
  TeamKeepData* team = game.gameKeeper ? game.gameKeeper->GetTeam(player.teamRecorder->userID) : nullptr;
  if (!team) return;
  (team->*add)({player.matchId().id, ToInt(type), player.GetRecord(type), player.isMyPlayer, player.isAwakening,
                player.potentialGrade});
}

}  // namespace

void GameRecorder::Initialize(GameManager& gMgr) {
  gameMgr = &gMgr;
  current = this;
  // This also clears the winning, losing and saving pitchers, so none of them is left from an
  // earlier match.
  SetLead(FieldType::Max);
  GameScore& score = *gMgr.gameInfo.gameScore;
  awayTeam.Initialize(*gMgr.awayTeam, score.awayRecord);
  homeTeam.Initialize(*gMgr.homeTeam, score.homeRecord);
}

void GameRecorder::Destroy() {
  // Another recorder may have become the current one since, and that one must stay.
  if (current == this) current = nullptr;
  *this = {};
}

void GameRecorder::Reset() {
  SetLead(FieldType::Max);
  homeTeam.Reset();
  awayTeam.Reset();
}

void GameRecorder::GameStart() {
  SetLead(FieldType::Max);
  InningPitcherRecord().Reset();
  awayTeam.GameStart(*gameMgr->awayTeam);
  homeTeam.GameStart(*gameMgr->homeTeam);
}

PitcherRecord& GameRecorder::InningPitcherRecord() {
  // There is one such record for the whole program, not one for each recorder. It outlives a
  // match, which is why `GameStart` has to clear it.
  static PitcherRecord curInningPitcher(0, 0, 0);
  return curInningPitcher;
}

void GameRecorder::OnGameStart() {
  if (current) current->GameStart();
}

void GameRecorder::OnGameEnd() {
  if (current) current->GameEnd();
}

void GameRecorder::OnStartPlayer(Who player, int lineup, int order, bool isBatter) {
  // The place in the lineup matters only for a batter; for a pitcher `lineup` is ignored.
  isBatter ? Tell(player, &PlayerRecorder::OnEnterPlayer, lineup, order)
           : Tell(player, &PlayerRecorder::OnStartPitcher, order);
}

void GameRecorder::OnChangePlayer(Who inPlayer, Who outPlayer, bool isBatter) {
  // Done before the recorders are checked, so a new pitcher starts from zero even if one of them
  // is missing.
  if (!isBatter) InningPitcherRecord().Reset();
  PlayerRecorder *in = RecorderOf(inPlayer), *out = RecorderOf(outPlayer);
  if (!in || !out) return;
  if (isBatter) return out->OnChangePlayer(*in);
  // The substitution has to be recorded first: `ChangePitcher` refuses a pitcher who is not yet in
  // the game, and finds the relieved one by the order just before his.
  out->OnChangePitcher(*in);
  if (current) current->ChangePitcher(*in);
}

void GameRecorder::OnEnterAtBat(Who batter, Who pitcher) {
  if (RecorderOf(batter) && RecorderOf(pitcher)) batter->recorder->OnEnterAtBat(RecorderOf(pitcher));
}

void GameRecorder::OnSingleHit(Who batter) {
  Tell(batter, &PlayerRecorder::OnSingleHit);
  CountInInning(Pitching::PHit);
}

void GameRecorder::OnDoubleHit(Who batter) {
  Tell(batter, &PlayerRecorder::OnDoubleHit);
  CountInInning(Pitching::PHit);
}

void GameRecorder::OnTripleHit(Who batter) {
  Tell(batter, &PlayerRecorder::OnTripleHit);
  CountInInning(Pitching::PHit);
}

void GameRecorder::OnHomeRun(Who batter) {
  Tell(batter, &PlayerRecorder::OnHomeRun);
  // A home run raises two counters, since it is a hit as well.
  CountInInning(Pitching::PHit);
  CountInInning(Pitching::PHomerun);
}

void GameRecorder::OnBaseOnBalls(Who batter) {
  Tell(batter, &PlayerRecorder::OnBaseOnBalls);
  CountInInning(Pitching::Balls);
}

void GameRecorder::OnHitByPitchedBall(Who batter) {
  Tell(batter, &PlayerRecorder::OnHitByPitchedBall);
  CountInInning(Pitching::BallD);
}

void GameRecorder::OnRunsSocred(Who runner) {
  Tell(runner, &PlayerRecorder::OnRunsSocred);
  // Counts every run, also one by a runner who got on base by an error, which
  // `PlayerRecorder::OnRunsSocred` keeps off the pitcher's own record.
  CountInInning(Pitching::PRuns);
}

void GameRecorder::OnSacrificeHit(Who batter) { Tell(batter, &PlayerRecorder::OnSacrificeHit); }
void GameRecorder::OnBaseByError(Who batter) { Tell(batter, &PlayerRecorder::OnBaseByError); }
void GameRecorder::OnStrikeOut(Who batter) { Tell(batter, &PlayerRecorder::OnStrikeOut); }
void GameRecorder::OnHitOut(Who batter) { Tell(batter, &PlayerRecorder::OnHitOut); }
void GameRecorder::OnAtBat(Who batter) { Tell(batter, &PlayerRecorder::OnAtBat); }
void GameRecorder::OnRunnerOut(Who pitcher) { Tell(pitcher, &PlayerRecorder::OnRunnerOut); }
void GameRecorder::OnStolenBase(Who runner, bool isSucceeded) {
  Tell(runner, &PlayerRecorder::OnStolenBase, isSucceeded);
}
void GameRecorder::OnRunsBattedIn(Who batter, int point) { Tell(batter, &PlayerRecorder::OnRunsBattedIn, point); }

void GameRecorder::OnError(Who defender, int count) {
  // A pitcher's error goes into his pitching record, anyone else's into the batting record.
  // `defender` is tested here because `isPitcher` is called before `Tell` can check for null.
  Tell(defender, defender && defender->isPitcher() ? &PlayerRecorder::OnPError : &PlayerRecorder::OnError, count);
}

void GameRecorder::OnSituation(GameSituationType type, Who player, int extraValue) {
  if (!current || !player) return;
  const GameManager& game = *current->gameMgr;
  const PlayerBase& card = *player->playerBase;
  // Situations listed before `CHANGE_IN` are taken as batting whoever the player is. From there on
  // his own role decides whether `index` is his batting index or his slot.
  bool isBatting = type < GameSituationType::CHANGE_IN || player->isBatter();
  // A network game collects its situations in a list of its own.
  GameSituation& playByPlay = game.isNetworkGame() ? game.sendSituation : game.gameSituation;
  playByPlay.Happend({.inning = game.gameInfo.inning(),
                      .inningType = game.gameInfo.inningType(),
                      .playerID = card.playerID(),
                      .situation = type,
                      .enchant = card.playerEnchant,
                      .rank = card.rank,
                      .position = player->position(),
                      .index = isBatting ? player->batterIdx() : player->slotIndex(),
                      .overall = player->realOverall(),
                      .extraValue = extraValue,
                      .isAwakening = card.IsAwakening(),
                      .potentialGrade = static_cast<uint8_t>(card.potentialGrade()),
                      .uniqueID = card.uniqueID,
                      .isMyPlayer = card.isMyPlayer,
                      .playerName = card.fullName(),
                      .teamID = card.isMyPlayer ? card.teamNo() : card.teamID(),
                      .playerStyle = card.playStyle});
}

// The type of the statistic selects the overload, and with it the keeper's method that receives
// the value. Without a running match the value is dropped.
void GameRecorder::OnSendRecord(const PlayerRecorder& player, BatterRecord::Type type) {
  if (current) Keep(*current->gameMgr, player, type, &TeamKeepData::AddBatterRecord);
}

void GameRecorder::OnSendRecord(const PlayerRecorder& player, PitcherRecord::Type type) {
  if (current) Keep(*current->gameMgr, player, type, &TeamKeepData::AddPitcherRecord);
}

void GameRecorder::OnSendRecord(const PlayerRecorder& player, StreakRecord::Type type) {
  if (current) Keep(*current->gameMgr, player, type, &TeamKeepData::AddStreakRecord);
}

}  // namespace Match
