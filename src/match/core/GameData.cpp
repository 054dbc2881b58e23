/*
 * Creates each mode's match set-up when first asked for, keeps it for later calls and selects the
 * current one.
 */
#include "match/core/GameData.h"

using Match::GameMode;

Ptr<Match::DataManager> GameData::RecordOf(GameMode mode) {
  static Map<GameMode, Ptr<Match::DataManager>> records;
  if (mode < GameMode::Season || mode > GameMode::HomerunMode) return {};
  return records[mode] ? records[mode] : records[mode] = MakePtr<Match::DataManager>(mode);
}

void GameData::OnMatchMode(GameMode gMode) {
  matchMode = gMode;
  // `Editor` clears the selection, while `None` leaves the previous one in place.
  if (RecordOf(gMode) || gMode == GameMode::Editor) matchDataMgr = RecordOf(gMode);
  if (!matchDataMgr) Log::Error("[GAME MODE] Match.DataManager({0}) is null pointer.", gMode);
}
