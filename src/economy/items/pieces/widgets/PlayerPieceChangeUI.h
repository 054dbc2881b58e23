#pragma once

#include "economy/items/pieces/PieceGrade.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class Picture;
class ProgressBar;
class TextInput;

/// Chooses how many pieces of one grade go into a target: by arrows, which may be held, or by typing.
class PlayerPieceChangeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(PieceGrade grade, int curCount, int maxCount, int userPiece);

  Callback<PieceGrade, int> changeUseCount;

 private:
  /// Changes nothing beyond the limits.
  void Step(int change);
  void Refresh();
  void OnClickLeft();
  void OnClickRight();
  void OnLongPressLeft() { Start(Hold(-1), "Hold"); }
  void OnLongPressRight() { Start(Hold(1), "Hold"); }
  void OnRelese() { Stop("Hold"); }
  Routine Hold(int step);
  void OnClickChange();

  Ref<Picture> texture_Icon;
  Ref<Label> label_Title, label_Count;
  Ref<ProgressBar> progress_Count;
  Ref<TextInput> input_Count;
  Ref<Button> btn_Left, btn_Right;

  PieceGrade grade = PieceGrade::Max;
  int curCount = 0, maxCount = 0;
  /// The most that can be chosen: what the target lacks, and the user has.
  int maxInputCount = 0;
  int selectCount = 0;
};
