#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PlayStyleData {
  int UID, styleID, styleIdx;
  /// Only the styles that have a chance.
  std::map<PlayStyle, double> dicProb;
  int itemUID, itemVal;
};

/// The chances of each new play style, and the item that a change takes.
class PlayStyleTBL : public KeyedTable<PlayStyleTBL, PlayStyleData, &PlayStyleData::UID> {
  PlayStyleData ReadRow(const Row& row) override;
};
