#pragma once

class Label;

/// Counts down to the end of the event in which monster cards can be made, and then brings the user back to the main
/// menu.
class MonsterClockUI : public Component {
 public:
  void Describe(Fields& f) override;

 protected:
  void OnUpdate() override;

 private:
  void Leave();

  Ref<Label> label_Timer;
  bool hasLeft_ = false;
};
