#pragma once

#include "team/recruit/pieces/PieceGrade.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;
class ProgressBar;

/// How many pieces of one grade a reward of the piece trade costs, and how many of them the user has put in.
class PlayerPieceStatusUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PieceGrade grade, int curCount, int maxCount);

 private:
  Ref<Picture> texture_Icon;
  Ref<Label> label_Title, label_Count;
  Ref<ProgressBar> progress_Count;
};
