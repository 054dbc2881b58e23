#pragma once

#include "ui/lists/PagedStrip.h"

class AwardRaceItemUI;

/// A strip on the season's home screen that shows the leaders of one award race after the other.
class SeasonMainAwardRankUI : public PagedStrip {
 public:
  /// Fills in the leaders and begins with the first race.
  void Apply();

 private:
  std::vector<Ref<AwardRaceItemUI>> races;
};
