/*
 * Puts a card among the pitchers or batters at its own slot index, ignoring an empty card and
 * logging an index outside the array.
 */
#include "team/roster/TeamLineupInfo.h"

#include "cards/PlayerBase.h"

void TeamLineupInfo::SetPlayer(const Ptr<PlayerBase>& player) {
  if (!player) return;
  std::span<Ptr<PlayerBase>> slots = batters_;
  if (player->isPitcher()) slots = pitchers_;
  int index = player->slotIndex();
  if (!HasIndex(slots, index)) return Log::Error("player({0}) lineup({1}) error", player->playerID(), index);
  slots[index] = player;
}
