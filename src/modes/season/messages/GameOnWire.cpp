/*
 * Converts one game's result between the season's objects and the layout that the season's
 * messages share. Team ids change form at this border: reading turns the season's ids into the
 * client's, and writing turns them back, so no other code has to convert them for a `GameOnWire`.
 * The `Of` overloads fill one from a played or scheduled game, and `ApplyTo` enters one in the
 * schedule.
 */
#include "modes/season/messages/GameOnWire.h"

#include "modes/season/SeasonManager.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"

namespace Net::GProtocol {

GameOnWire GameOnWire::Of(const Season::MatchPlay& game) {
  const Match::GameResult& result = game.matchResult;
  return {game.matchInfo->roundNumber,
          {game.awayTeamID(), result.awayScore(), result.awayPitcher()},
          {game.homeTeamID(), result.homeScore(), result.homePitcher()}};
}

GameOnWire GameOnWire::Of(const Season::MatchInfo& game) {
  return {game.roundNumber,
          {game.awayTeamID, game.awayTeamScore, {game.awayPitcherUID, game.awayIsAwakening, game.awayIsMyPlayer}},
          {game.homeTeamID, game.homeTeamScore, {game.homePitcherUID, game.homeIsAwakening, game.homeIsMyPlayer}}};
}

// The message interleaves the sides: both ids, then both scores, then the pitchers' fields in
// pairs. Reading one whole side before the other would misplace every later field. `round` is left
// as it was, so the caller sets it.
void GameOnWire::ReadSides(PacketRead& in, Side& first, Side& second) {
  for (Side* side : {&first, &second}) side->teamID = SeasonManager::Inst().ConvertToUserTeamID(in.ReadInt32());
  for (Side* side : {&first, &second}) side->score = in.ReadInt16();
  auto &one = first.pitcher, &other = second.pitcher;
  in.Into(one.pitcherUID, other.pitcherUID, one.IsMyPlayerPitcher, other.IsMyPlayerPitcher, one.myPlayerName,
          other.myPlayerName, one.IsAwakePitcher, other.IsAwakePitcher);
}

void GameOnWire::ApplyTo(Season::MatchInfo& game) const {
  game.Result(away.score, home.score);
  game.ResultEx(away.pitcher, home.pitcher);
}

void GameOnWire::WriteHead(PacketWriter& out) const {
  const SeasonManager& season = SeasonManager::Inst();
  out.Write(season.ConvertToSeasonTeamID(home.teamID), season.ConvertToSeasonTeamID(away.teamID), uint16_t(home.score),
            uint16_t(away.score), home.pitcher.pitcherUID, away.pitcher.pitcherUID);
}

void GameOnWire::Write(PacketWriter& out) const {
  WriteHead(out);
  out.Write(home.pitcher.IsMyPlayerPitcher, away.pitcher.IsMyPlayerPitcher, home.pitcher.myPlayerName,
            away.pitcher.myPlayerName, home.pitcher.IsAwakePitcher, away.pitcher.IsAwakePitcher);
}

}  // namespace Net::GProtocol
