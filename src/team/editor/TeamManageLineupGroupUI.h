#pragma once

#include "team/editor/RosterEntries.h"

/// The field with every starter at his position, and the dugout with the bench or the bullpen and the staff.
class TeamManageLineupGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const TeamManage::SetInfo& setInfo, const Lineup& lineup);

  RosterCardEvents playerEvents, staffEvents;
  Callback<Staff::Position> onClickEmptyCard;

 private:
  Ref<Object> SpotOf(const LineupSlot& slot) const;
  void ApplyStaff(const TeamManage::SetInfo& setInfo, const Roster& roster);

  /// Indexed by `PlayerPosition`. The closer stands on the mound (`P`), because the starting pitchers have
  /// `rotationSpots`.
  std::array<Ref<Object>, 10> fieldSpots;
  std::array<Ref<Object>, kRotationSize> rotationSpots;
  Ref<Object> go_Dugout;
  Ref<TeamManageCardItem> cardPrefab;
  Ref<TeamManageStaffCardItem> staff_Manager, staff_Coach;
  /// The cards on the field, by their slot in the lineup.
  std::array<Ref<TeamManageCardItem>, SlotCountOf(LineupKind::WithoutDH)> entries_;
};
