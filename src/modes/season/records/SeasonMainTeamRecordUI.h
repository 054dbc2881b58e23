#pragma once

#include "ui/screens/UIBase.h"

class Label;
class SeasonManager;
class TeamTotalRecord;
namespace Season {
struct OtherRecord;
}

/// A team's results, batting and pitching in fifteen figures.
class SeasonTeamFiguresUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::OtherRecord& results, const TeamTotalRecord& total);

 private:
  std::vector<Ref<Label>> label_Values;
  Ref<Object> go_Draws;
};

/// The figures of the user's team in this season, and beside them those of all its seasons together.
class SeasonMainTeamRecordUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const SeasonManager& seasonMgr);

 private:
  Ref<Label> label_RegularSeasonRoundNum;
  Ref<SeasonTeamFiguresUI> uiRegularRecord, uiTotalRecord;
};
