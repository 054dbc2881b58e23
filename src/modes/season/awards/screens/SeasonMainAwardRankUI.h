#pragma once

#include "ui/lists/PagedStrip.h"

class AwardRaceItemUI;

/// The home's ticker: the leaders of one award race after the other.
class SeasonMainAwardRankUI : public PagedStrip {
 public:
  /// Begins anew with the first race.
  void Apply();

 private:
  std::vector<Ref<AwardRaceItemUI>> races;
};
