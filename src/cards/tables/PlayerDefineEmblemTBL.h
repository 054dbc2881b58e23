#pragma once

#include "app/tables/Table.h"

struct PlayerDefineEmblemData {
  int uID = 0;
  std::string kindName, emblemIcon, emblemIcon_Small;
  /// Below 1 means white.
  int monthlyColorNo = 0;
  bool isLiveOverall = false;
  std::string overallEquals, overallUp, overallDown;
};

/// The emblem of each sub kind of card, and the marks for an overall that has risen, fallen or stayed the same.
class PlayerDefineEmblemTBL
    : public KeyedTable<PlayerDefineEmblemTBL, PlayerDefineEmblemData, &PlayerDefineEmblemData::uID> {
  PlayerDefineEmblemData ReadRow(const Row& row) override;
};
