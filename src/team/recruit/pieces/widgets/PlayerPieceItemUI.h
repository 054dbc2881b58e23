#pragma once

#include "team/recruit/pieces/PieceGrade.h"
#include "ui/screens/UIBase.h"

class Label;
class Picture;

/// Pieces of one grade: how many there are, or the lowest and highest number that the user can get for taking a card
/// apart.
class PlayerPieceItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PieceGrade grade, int count);
  /// `bonus` is what an event adds, in percent.
  void Apply(PieceGrade grade, int min, int max, int bonus);

 private:
  void Show(PieceGrade grade, const Text& count, const Text& bonus, bool isNone);

  Ref<Picture> texture_Icon;
  Ref<Label> label_Name, label_Count, label_Bonus;
};
