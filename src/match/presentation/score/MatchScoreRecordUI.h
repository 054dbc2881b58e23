#pragma once

#include "ui/screens/UIBase.h"

class MatchScoreBoardItemUI;
namespace Match {
class GameScore;
}

/// The totals of a line score: runs, hits, errors and walks.
class MatchScoreRecordUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::GameScore& score);

 private:
  Ref<MatchScoreBoardItemUI> R_Item, H_Item, E_Item, B_Item;
};
