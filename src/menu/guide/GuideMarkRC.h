#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// A small help mark that a screen can place beside what it wants to explain.
class GuideMarkRC : public UIBase {
 public:
  void Describe(Fields& f) override;

  void SetDepth(int value) { depth = value; }
  /// Despite its name, only hides the caption.
  void SetLabelDesc(int pageNo, int guideNo);

  Callback<> onClickGuide;
  int depth = 0;

 private:
  void OnClickGuide() { onClickGuide(); }

  Ref<Label> label_Desc;
};
