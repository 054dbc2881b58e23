#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PlayStyleData {
  int UID, styleID, styleIdx;
  /// Only the styles that have a chance.
  std::map<PlayStyle, double> dicProb;
  int itemUID, itemVal;
};

/// The chance of each play style when one is drawn anew, and the item that this costs.
class PlayStyleTBL : public KeyedTable<PlayStyleTBL, PlayStyleData, &PlayStyleData::UID> {
  PlayStyleData ReadRow(const Row& row) override;
};
