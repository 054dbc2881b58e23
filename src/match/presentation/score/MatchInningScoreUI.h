#pragma once

#include "ui/screens/UIBase.h"

class MatchScoreBoardItemUI;
class ScrollView;
namespace Match {
class GameScore;
}

/// The innings of a line score: twelve, and more to scroll to in a longer game.
class MatchInningScoreUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::GameScore& score);
  void ResetPosition();
  void SetDrag(float x, float y);

  /// True if every refresh scrolls to the last inning.
  bool isViewRepos = true;

 private:
  Ref<ScrollView> sv;
  Ref<Object> grid;
  Ref<MatchScoreBoardItemUI> columnTemplate;
  std::vector<Ref<MatchScoreBoardItemUI>> lstItems;
};
