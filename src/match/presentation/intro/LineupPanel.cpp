#include "match/presentation/intro/LineupPanel.h"

#include "match/core/Team.h"
#include "match/presentation/widgets/TeamDisplay.h"
#include "team/staff/StaffBase.h"
#include "team/staff/widgets/StaffCardFaces.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

void LineupPanel::Describe(Fields& f) { FIELDS(unit_teamInfo, unit_TeamAbility, staffCards, label_Empty); }

void LineupPanel::Init() {
  for (const Ref<StaffSmallCardUI>& card : staffCards) card->Init();
}

void LineupPanel::ShowSide(const Match::Team& team) {
  Match::TeamDisplay::ShowTeam(unit_teamInfo, team);
  Match::TeamDisplay::ShowAbilities(unit_TeamAbility, team);
  ApplyStaff(team);
}

void LineupPanel::ApplyStaff(const Match::Team& team) {
  for (int slot = 0; slot < Count(staffCards); ++slot) {
    Ptr<StaffBase> holder;
    for (const Ptr<StaffBase>& staff : team.teamInfo->GetStaffs()) {
      if (staff && ToInt(staff->staffPosition()) == slot + 1) holder = staff;
    }
    UIUtil::SetActive(staffCards[slot], static_cast<bool>(holder));
    UIUtil::SetActive(label_Empty[slot], !holder);
    if (holder) staffCards[slot]->Apply(holder);
  }
}
