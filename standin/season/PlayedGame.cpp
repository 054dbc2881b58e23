/*
 * Reads and writes game results in the field order of the messages, where the values of both sides
 * alternate field by field instead of one side following the other.
 */
#include "standin/season/PlayedGame.h"

#include "net/PacketRead.h"
#include "net/PacketWriter.h"

namespace StandIn {

PlayedGame PlayedGame::ReadHead(PacketRead& in) {
  PlayedGame game;
  in.Into(game.home.teamID, game.away.teamID);
  game.home.score = in.ReadUInt16();
  game.away.score = in.ReadUInt16();
  in.Into(game.home.pitcher, game.away.pitcher);
  return game;
}

PlayedGame PlayedGame::Read(PacketRead& in) {
  PlayedGame game = ReadHead(in);
  Side &home = game.home, &away = game.away;
  in.Into(home.isCreated, away.isCreated, home.pitcherName, away.pitcherName, home.isAwakened, away.isAwakened);
  return game;
}

// The caller chooses the order of the sides, since the post-season's list puts home first and the
// pennant race's puts away first.
void PlayedGame::Write(PacketWriter& out, const Side& first, const Side& second) {
  out.Write(first.teamID, second.teamID, int16_t(first.score), int16_t(second.score), first.pitcher, second.pitcher,
            first.isCreated, second.isCreated, first.pitcherName, second.pitcherName, first.isAwakened,
            second.isAwakened);
}

}  // namespace StandIn
