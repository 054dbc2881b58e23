#pragma once

#include "ui/screens/UIBase.h"

class Label;
namespace Season {
class PostSeasonSchedule;
struct MatchInfo;
}  // namespace Season

/// One game of the user's post-season series, as a line of a table.
class MainPSGameResult : public Component {
 public:
  void Describe(Fields& f) override;
  /// Shows the game from the user's point of view. `played` is null for a game that is not over.
  void Apply(int gameNo, bool isCurrent, const Season::MatchInfo* played);

 private:
  Ref<Label> label_Game, label_FieldType, label_Score, label_Result;
  Ref<Object> go_Current;
};

/// The games of the user's series. The table has more lines than the series may need; the unused ones are faint.
class SeasonMainPSGameResultUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::PostSeasonSchedule& series, int currMatchNo);

 private:
  std::vector<Ref<MainPSGameResult>> lstGameResult;
};
