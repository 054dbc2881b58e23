#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Picture;
struct PositionStep;

/// Asks before lessons are used for a better grade at a position.
class MyPlayerGrowPositionBoxUI : public UIBase {
 public:
  static void Open(const PositionStep& step, Callback<> onClickOK);

  void Describe(Fields& f) override;
  bool Shuts() override;

 private:
  void Apply(const PositionStep& step);
  void OnClickOk();
  void OnClose() { Shuts(); }

  Ref<Picture> texture_Icon;
  Ref<Label> label_ItemName, label_ItemCount, label_Desc;
  Callback<> onClickOK;
};
