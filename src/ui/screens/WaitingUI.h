#pragma once

#include <unordered_set>

#include "ui/screens/UIBase.h"

class Label;

/// Covers the screen while at least one request awaits its answer.
class WaitingUI : public UIBase {
 public:
  static inline Ref<WaitingUI> main;

  /// Call this with true for each request, and with false for each answer.
  static void Active(bool value, const Text& text = {});
  /// Does the same for a request whose number is known. If its answer only comes after `Break`, the wait for other
  /// numbered requests goes on.
  static void Await(int request, const Text& text = {});
  static void Answered(int request);
  /// Ends all waiting at once.
  static void Break();
  /// While `value` is true, the sign stays hidden, so that it doesn't cover a question which must be answered first. It
  /// goes on counting.
  static void HoldBack(bool value);

  void Describe(Fields& f) override;
  void Clear() override { SetActive(false, true); }
  bool Shuts() override { return true; }

  void SetText(const Text& text);
  using UIBase::SetActive;
  void SetActive(bool value, bool force);

 private:
  Ref<Label> uiText;
  int activeCount = 0;
  bool isHeldBack_ = false;
  /// The numbers of the requests that were begun with `Await` and are still counted.
  std::unordered_multiset<int> awaited_;
};
