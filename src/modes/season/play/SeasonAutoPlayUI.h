#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// The bar that shows which game automatic play has reached, with a button that stops it. It stays when the scene
/// changes.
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
