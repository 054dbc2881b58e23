#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct SeasonUpStatData {
  int difficult = 0;
  /// The player id or the position for which the row stands.
  int holder = 0;
  StatValues stats{};
};

/// The training that the computer's players have at each of the season's levels of difficulty.
template <class T, class Holder>
class SeasonUpStatTable : public ListTable<T, SeasonUpStatData> {
 public:
  static const SeasonUpStatData* GetData(int diff, Holder holder) {
    return T::FindRow([&](auto& row) { return row.difficult == diff && row.holder == static_cast<int>(holder); });
  }

 private:
  SeasonUpStatData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Ints<kStatCount>(2)}; }
};

class SeasonPlayerUpStatTBL : public SeasonUpStatTable<SeasonPlayerUpStatTBL, int> {};
/// For players without a row of their own, by position.
class SeasonDefaultUpStatTBL : public SeasonUpStatTable<SeasonDefaultUpStatTBL, PlayerPosition> {};
