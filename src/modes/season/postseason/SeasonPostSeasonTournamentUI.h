#pragma once

#include "ui/screens/UIBase.h"

namespace Season {
class PostSeason;
}

/// The clubs of the bracket, with their wins. For each series the layout has an object with the two sides, "Team1" and
/// "Team2"; a side that is never filled may be missing.
class SeasonPostSeasonTournamentUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::PostSeason& postSeason);

 private:
  std::vector<Ref<Object>> SeriesItem;
};
