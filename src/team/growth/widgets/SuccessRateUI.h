#pragma once

class Label;
class Sprite;
class StaffBase;
class ToolTip;
namespace Unit {
class DecimalNumber;
}

/// The chance that an enchant or a rank-up succeeds, as base, bonus and total, with the events and the staff that raise
/// it.
class SuccessRateUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Reset();
  /// In percent.
  void Apply_Rate(double base, double bonus, double total);
  /// Sets what the event badge shows while it is pressed. An empty text hides the badge.
  void Set_Event(const std::string& lines);
  /// Shows the staff member who raises the chance; null hides that part.
  void SetStaffTeamEffect(const Ptr<StaffBase>& staff);

 private:
  Ref<Unit::DecimalNumber> baseRate, bonusRate, totalRate;
  Ref<Object> evtGroup, teamEffectGroup;
  Ref<ToolTip> tooltip_evt;
  Ref<Sprite> sprite_TeamEffect;
  Ref<Label> label_TeamEffect;
};
