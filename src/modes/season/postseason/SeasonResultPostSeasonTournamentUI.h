#pragma once

#include "modes/season/SeasonSeries.h"
#include "ui/screens/UIBase.h"

class Label;
class SeasonPostSeasonTournamentUI;
namespace Season {
class PostSeason;
}

/// The bracket with the names of its series, each on a plate.
class SeasonResultPostSeasonTournamentUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// The plates of the `current` stage are lit.
  void Apply(const Season::PostSeason& postSeason, SeasonSeries current = SeasonSeries::None);

 private:
  void SetSeriesTitle(SeasonSeries current);

  std::vector<Ref<Label>> label;
  Ref<SeasonPostSeasonTournamentUI> uiTournamentInfo;
};
