#pragma once

#include "team/recruit/pieces/PieceGrade.h"
#include "ui/screens/UIBase.h"

class CountUI;
class Label;
class Picture;
class ProgressBar;

/// Lets the user choose how many pieces of one grade they put in for a reward of the piece trade.
class PlayerPieceChangeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PieceGrade grade, int curCount, int maxCount, int userPiece);

  Callback<PieceGrade, int> changeUseCount;

 private:
  /// Chooses `count` pieces, but at most `maxInputCount`.
  void Select(int count);
  void Refresh();

  Ref<Picture> texture_Icon;
  Ref<Label> label_Title, label_Count;
  Ref<ProgressBar> progress_Count;
  Ref<CountUI> input_Count;

  PieceGrade grade = PieceGrade::Max;
  int curCount = 0, maxCount = 0;
  /// The most that can be chosen: what the reward still needs, or all that the user has if that is less.
  int maxInputCount = 0;
  int selectCount = 0;
};
