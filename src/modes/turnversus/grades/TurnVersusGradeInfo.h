#pragma once

#include "modes/versus/widgets/RankGradeIconUI.h"

class ProgressBar;
namespace TurnVersus {
struct WeeklyInfo;
}

/// Shows the user's grade of the week, how far the next one is, and the plays that earn points for it.
class TurnVersusGradeInfo : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const TurnVersus::WeeklyInfo& week);

 private:
  /// A line about one kind of play.
  struct Article {
    void Apply(int index, int count) const;

    Ref<Object> go_ActivePoint;
    Ref<Label> label_articleTitle, label_articleValue;
    RECORD_FIELDS(go_ActivePoint, label_articleTitle, label_articleValue)
  };

  RankGradeIconUI uiCurrent, uiNext;
  Ref<Label> label_point, label_min, label_max;
  Ref<ProgressBar> slider_point;
  std::vector<Article> articles;
};
