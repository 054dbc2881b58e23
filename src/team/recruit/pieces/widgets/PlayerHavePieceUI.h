#pragma once

#include "team/recruit/pieces/PieceGrade.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// How many pieces of one grade the user has, and how many of them they are about to put in for a reward.
class PlayerHavePieceUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PieceGrade grade, int count);
  void SetChangeCount(int count);

 private:
  Ref<Picture> texture_Icon;
  Ref<Label> label_Count, label_Change;
  int itemCount = 0;
};
