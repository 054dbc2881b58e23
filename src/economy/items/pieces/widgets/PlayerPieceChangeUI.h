#pragma once

#include "economy/items/pieces/PieceGrade.h"
#include "ui/screens/UIBase.h"

class CountUI;
class Label;
class Picture;
class ProgressBar;

/// Chooses how many pieces of one grade go into a target.
class PlayerPieceChangeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PieceGrade grade, int curCount, int maxCount, int userPiece);

  Callback<PieceGrade, int> changeUseCount;

 private:
  /// Whatever is not possible means as many as possible.
  void Select(int count);
  void Refresh();

  Ref<Picture> texture_Icon;
  Ref<Label> label_Title, label_Count;
  Ref<ProgressBar> progress_Count;
  Ref<CountUI> input_Count;

  PieceGrade grade = PieceGrade::Max;
  int curCount = 0, maxCount = 0;
  /// The most that can be chosen: what the target lacks, and the user has.
  int maxInputCount = 0;
  int selectCount = 0;
};
