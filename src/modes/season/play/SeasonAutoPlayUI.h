#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// The bar of an automatic run: which game it is at, and the way to stop it. It outlasts the scenes.
class SeasonAutoPlayUI : public UIBase {
 public:
  static bool Active(int curPlayCount, int maxPlayCount, Callback<> onBreakEvent);
  /// False unless the bar is shown.
  static bool Refresh(int curPlayCount, int maxPlayCount);
  static void Break();

  void Describe(Fields& f) override;
  bool Shuts() override;

 protected:
  void OnUpdate() override;

 private:
  void OnBreak();

  Ref<Label> label_PlayCount;
  Ref<Object> block_object;
  Callback<> onBreakEvent;
};
