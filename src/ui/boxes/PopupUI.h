#pragma once

#include "ui/screens/UIBase.h"

/// A popup that its X and the back key hide. So does its OK, which then calls `onOk`, unless the box does more with it.
class PopupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;
  virtual void OnClose();

 protected:
  /// A box that has the button describes it.
  virtual void OnOk();

  Callback<> onOk;
};
