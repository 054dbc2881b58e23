#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Grid;
class Label;
class ScrollView;
namespace Season {
struct MatchInfo;
}

/// All games of one round of the season, which is a day of its schedule.
class MatchTeamBoxUI : public UIBase {
 public:
  static void Open(const std::vector<Season::MatchInfo>& matchinfo);

  void Describe(Fields& f) override;
  bool Shuts() override;

  void Apply(const std::vector<Season::MatchInfo>& matchinfo);

 protected:
  void OnCreate() override;

 private:
  void SetTopBarInfoBySchedule(bool isMatchEnd);
  void OnClick_Close();

  /// The five column headings, then the button's caption.
  std::array<Ref<Label>, 6> label;
  Ref<Label> label_count, label_title;
  Ref<ScrollView> scrool;
  Ref<Grid> grid;
  Ref<GameObjectPool> pool;
};
