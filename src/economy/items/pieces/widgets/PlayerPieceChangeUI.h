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

 protected:
  void OnUpdate() override;

 private:
  /// Changes nothing beyond the limits.
  void Step(int change);
  void Refresh();
  void OnClickLeft();
  void OnClickRight();
  void OnLongPressLeft() { Hold(-1); }
  void OnLongPressRight() { Hold(1); }
  void OnRelese() { heldStep = 0; }
  void Hold(int step);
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
  /// What the held arrow adds; 0 while none is held.
  int heldStep = 0;
  float currentTime = 0;
};
