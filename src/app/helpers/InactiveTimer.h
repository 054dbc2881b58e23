#pragma once

/// Hides its object a fixed time after each showing.
class InactiveTimer : public Component {
 public:
  /// Hides the object `fTime` seconds from now, and then calls `onEvent` once. `cancelforce` cancels a hiding that is
  /// already scheduled; without it, the earlier of the two counts.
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
