#pragma once

#include "app/tables/Table.h"

struct PlayerDefineEmblemData {
  int uID = 0;
  std::string kindName, emblemIcon, emblemIcon_Small;
  /// The colour of the month's number on a monthly card. Below 1 means white.
  int monthlyColorNo = 0;
  bool isLiveOverall = false;
  std::string overallEquals, overallUp, overallDown;
};

/// The emblem of each sub kind of card, such as rookie cards. Those with `isLiveOverall` also have a mark that says how
/// the player's overall, the average of his stats, has changed.
class PlayerDefineEmblemTBL
    : public KeyedTable<PlayerDefineEmblemTBL, PlayerDefineEmblemData, &PlayerDefineEmblemData::uID> {
  PlayerDefineEmblemData ReadRow(const Row& row) override;
};
