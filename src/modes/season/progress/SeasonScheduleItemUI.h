#pragma once

#include "engine/scene/Component.h"
#include "ui/look/UIColor.h"

class Label;
class Sprite;
namespace Season {
struct MatchInfo;
}

/// One day of the user's schedule.
class SeasonScheduleItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Season::MatchInfo& game, int userTeamID, bool isToday);
  void ApplyRestDay(int round, bool isToday);
  /// Shows an empty tile.
  void Hide();

  /// Called with the number of the round; 0 from an empty tile.
  Callback<int> onclick;

 private:
  struct Look {
    UIColor background, round, score;
  };

  static Look OpenDay(bool isToday);
  static Look Outcome(int lead);
  void Show(int round, const Text& score, const Look& look);
  void OnClick();

  Ref<Label> label_count, label_score, label_away, label_empty;
  Ref<Sprite> sprite_Bg, sprite_logo;
  Ref<Object> playGroup, goToday;
  int roundNumber = 0;
};
