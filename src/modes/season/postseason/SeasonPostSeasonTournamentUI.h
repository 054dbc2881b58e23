#pragma once

#include "ui/screens/UIBase.h"

namespace Season {
class PostSeason;
}

/// The clubs of the bracket, with their wins. Each series has its slot, an object of the layout with the sides "Team1"
/// and "Team2"; the layout may leave out sides that are never filled.
class SeasonPostSeasonTournamentUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::PostSeason& postSeason);

 private:
  std::vector<Ref<Object>> SeriesItem;
};
