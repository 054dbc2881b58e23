#pragma once

/// Hides its object a fixed time after each showing.
class InactiveTimer : public Component {
 public:
  /// `onEvent` runs once, after the object was hidden. If a hiding is already scheduled, it still takes place, unless
  /// `cancelforce` is set.
  static bool Active(const Ref<Object>& go, float fTime, Callback<> onEvent = {}, bool cancelforce = false);
  /// Sets the time without starting it: it counts from the next showing.
  static void SetTime(const Ref<Object>& go, float fTime);
  /// Hides now; false when the object has no timer.
  static bool Break(const Ref<Object>& go);

  void Describe(Fields& f) override { FIELD(seconds); }
  void Inactive();
  void InvokingCancel() { CancelInvoke("Inactive"); }

 private:
  void OnEnable() override;
  void OnDisable() override { InvokingCancel(); }
  void Arm() { Invoke("Inactive", seconds, {this, &InactiveTimer::Inactive}); }

  Callback<> onEvent;
  float seconds = 0;
};
