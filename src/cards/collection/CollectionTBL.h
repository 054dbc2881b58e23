#pragma once

#include "app/tables/Table.h"

struct CollectionSeriesData {
  NESTED_ENUM(State, int, Normal, NeedReward, Complete)

  int UniqueID, Group;
  StringId Name, NameEx;
  int DisplayIndex, RewardItemID, RewardItemCount, Image;
  bool isSpecial;
  int league;
};

/// The themes of the collection book: each is a list of players whose cards the user collects for a reward.
class CollectionTBL : public KeyedTable<CollectionTBL, CollectionSeriesData, &CollectionSeriesData::UniqueID> {
  CollectionSeriesData ReadRow(const Row& row) override;
};
