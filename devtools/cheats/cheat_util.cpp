/*
 * Edits the numbers of the test match, plays its scenes and shows its state. Changes of inning,
 * count and score all pass through `Change`, which applies a function to the match's info and then
 * calls `onEvent`. In the other direction, `OnUpdate` copies the state into `now` for the
 * inspector and holds time still while `stop` is set.
 */
#include "devtools/cheats/cheat_util.h"

#include "engine/scene/FieldList.h"
#include "match/actors/PlayerParts.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Team.h"

using namespace Match;

INSPECT_ENUM(IngameDirectionType)

void cheat_util::Describe(Fields& f) {
  FIELDS(now, stop, aboutStop, ingameDirection, held, speedAccept, AISimulationSpeed, staticOverall, overallAway,
         overallHome, forceLack, LackCount, randomBallCount, useForceAdmission, batterAdmissionNO, pitcherAdmissionNO,
         useActive);
  METHOD(DecInning);
  METHOD(IncInning);
  METHOD(DecStrikeCount);
  METHOD(IncStrikeCount);
  METHOD(DecBallCount);
  METHOD(IncBallCount);
  METHOD(DecOutCount);
  METHOD(IncOutCount);
  // The argument is `bHome`, so false stands for the away team.
  f("DecScore away", this, [this] { DecScore(false); });
  f("IncScore away", this, [this] { IncScore(false); });
  f("DecScore home", this, [this] { DecScore(true); });
  f("IncScore home", this, [this] { IncScore(true); });
  f("Hide set effects", this, [this] { SetEffAlwaysShow(false); });
  f("Show set effects", this, [this] { SetEffAlwaysShow(true); });
  METHOD(SetDirection);
}

void cheat_util::Change(const std::function<void(GameInfo&)>& change) {
  GameManager* match = TestMatch();
  if (!match) return;
  // Listeners are called after the change, so they find the new numbers. Without a match, neither
  // the change nor the call happens.
  change(match->EditInfo());
  onEvent();
}

void cheat_util::IncInning() {
  Change([](GameInfo& game) {
    // The limit itself can be reached: with a limit of 9, inning 8 becomes 9 and 9 stays.
    // `onEvent` is called in both cases.
    if (game.inning() < game.inningLimit()) game.SetInning(game.inning() + 1);
  });
}

void cheat_util::DecInning() {
  Change([](GameInfo& game) {
    if (game.inning() > 1) game.SetInning(game.inning() - 1);
  });
}

// A member function fits here because `std::function` passes the `GameInfo` as its object.
void cheat_util::IncStrikeCount() { Change(&GameInfo::IncStrikeCount); }
void cheat_util::DecStrikeCount() { Change(&GameInfo::DecStrikeCount); }
void cheat_util::IncBallCount() { Change(&GameInfo::IncBallCount); }
void cheat_util::DecBallCount() { Change(&GameInfo::DecBallCount); }
void cheat_util::IncOutCount() { Change(&GameInfo::IncOutCount); }
void cheat_util::DecOutCount() { Change(&GameInfo::DecOutCount); }

void cheat_util::AddScore(bool bHome, int runs) {
  // The parentheses pick the score to change, and `runs` is -1 to take a run away.
  Change([=](GameInfo& game) { (bHome ? game.gameScore->homeScore : game.gameScore->awayScore) += runs; });
}

void cheat_util::SetDirection() {
  GameManager* match = TestMatch();
  if (!match || ingameDirection == IngameDirectionType::Max) return;
  // The interface is reset before the scene starts, so the reset cannot affect what the scene then
  // shows.
  match->gameInterface.OnReset();
  match->PlayDirection(ingameDirection);
}

void cheat_util::SetEffAlwaysShow(bool bShow) {
  GameManager* match = TestMatch();
  if (!match) return;
  constexpr int kAllParts = -1;
  using Slots = std::span<const Ptr<Player>>;
  Team &batting = *match->attackTeam, &fielding = *match->defenseTeam;
  // Spans let one loop go through all four lists, so both teams are covered whichever is at bat.
  for (Slots slots :
       {Slots(batting.batters), Slots(batting.pitchers), Slots(fielding.pitchers), Slots(fielding.batters)}) {
    for (const Ptr<Player>& player : slots) {
      // A slot may be empty, and a player may have no parts.
      if (!player || !player->parts) continue;
      player->parts->alwaysActive = bShow;
      player->parts->ActiveSetItemEffect(kAllParts, bShow);
    }
  }
}

void cheat_util::OnUpdate() {
  GameManager* match = TestMatch();
  if (!match) return;
  // Repeated at each update, so a scale set elsewhere in the meantime does not last while `stop`
  // is set. Clearing `stop` restores nothing here.
  if (stop) Time::scale = 0;
  const GameInfo& game = match->gameInfo;
  // Rebuilt at each update, so it also follows changes that the match makes by itself.
  now.text =
      Format("{0} of inning {1}, away {2}, home {3}\nBalls {4}, strikes {5}, outs {6}", NameOf(game.inningType()),
             game.inning(), game.awayScore(), game.homeScore(), game.ballCount, game.strikeCount, game.outCount);
}
