#pragma once

#include "ui/base/UIBase.h"

class Label;

/// Covers the screen while at least one request awaits its answer.
class WaitingUI : public UIBase {
 public:
  static inline Ref<WaitingUI> main;

  /// One show for each request, one hide for each answer.
  static void Active(bool value, const Text& text = {});
  /// Ends all waiting at once.
  static void Break();

  void Describe(Fields& f) override;
  void Clear() override { activeCount = 0; }
  bool Shuts() override { return true; }

  void SetText(const Text& text);
  using UIBase::SetActive;
  void SetActive(bool value, bool force);

 private:
  Ref<Label> uiText;
  int activeCount = 0;
};
