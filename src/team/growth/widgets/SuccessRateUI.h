#pragma once

class Label;
class Sprite;
class StaffBase;
class ToolTip;
namespace Unit {
class DecimalNumber;
}

/// The chance of an attempt as base, bonus and total, with the events and the staff that raise it.
class SuccessRateUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Reset();
  /// In percent.
  void Apply_Rate(double base, double bonus, double total);
  /// What the event badge says while it is pressed, one line each; no lines hide it.
  void Set_Event(const std::string& lines);
  /// Null hides it.
  void SetStaffTeamEffect(const Ptr<StaffBase>& staff);

 private:
  Ref<Unit::DecimalNumber> baseRate, bonusRate, totalRate;
  Ref<Object> evtGroup, teamEffectGroup;
  Ref<ToolTip> tooltip_evt;
  Ref<Sprite> sprite_TeamEffect;
  Ref<Label> label_TeamEffect;
};
