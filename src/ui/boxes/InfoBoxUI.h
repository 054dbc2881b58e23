#pragma once

#include "ui/screens/UIBase.h"

/// A popup that only shows something: its OK, its X and the back key all hide it.
class InfoBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;

 protected:
  /// A box that has the button describes it.
  virtual void OnOk();
  void OnClose();
};
