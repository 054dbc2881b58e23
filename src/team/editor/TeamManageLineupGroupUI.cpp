/*
 * Draws the lineup on the field and the staff beside it from the editor's current state. Player
 * cards are created when first needed, then kept in `entries_` and moved to the spot of their slot
 * on each `Apply`. The staff have two fixed items, and the coach's item serves either side.
 * Touches go to the owner's callbacks, which must be set before `Apply` hands them to the cards.
 */
#include "team/editor/TeamManageLineupGroupUI.h"

#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "engine/scene/FieldList.h"

COMPONENT(TeamManageLineupGroupUI)

using namespace TeamManage;

void TeamManageLineupGroupUI::Describe(Fields& f) {
  FIELDS(fieldSpots, rotationSpots, go_Dugout, cardPrefab, staff_Manager, staff_Coach);
}

// A position outside `fieldSpots`, or one whose spot is empty, falls back to the dugout.
Ref<Object> TeamManageLineupGroupUI::SpotOf(const LineupSlot& slot) const {
  using enum PlayerPosition;
  if (slot.position == SP) return At(rotationSpots, slot.index);
  Ref<Object> spot = AtOrEmpty(fieldSpots, slot.position == CP ? P : slot.position);
  return spot ? spot : go_Dugout;
}

void TeamManageLineupGroupUI::Apply(const SetInfo& setInfo, const Lineup& lineup) {
  Ptr<Roster> roster = setInfo.roster();
  if (!roster) return Log::Error("Don't find roster. No.{0}", setInfo.rosterNo);
  Ptr<StaffBase> manager = roster->GetLineupManager();
  for (int index = 0; Ref<TeamManageCardItem> & entry : entries_) {
    // The loop runs over the entries, not the lineup, so a shorter lineup yields empty slots at
    // the end and hides the cards left over from a longer one.
    LineupSlot slot = AtOrEmpty(lineup, index++);
    // Must come before the `continue`, or the card of a player who has left would stay visible.
    if (entry) entry->SetActive(bool(slot.playerBase));
    if (!slot.playerBase) continue;
    if (!entry) entry = Instantiate(cardPrefab, go_Dugout);
    entry->object().name = Format("Slot{0}", slot.index);
    entry->object().SetParent(SpotOf(slot));
    entry->Apply(setInfo, slot, playerEvents);
    entry->SetLine(manager && manager->staffStyle == slot.playStyle());
  }
  ApplyStaff(setInfo, *roster);
}

void TeamManageLineupGroupUI::ApplyStaff(const SetInfo& setInfo, const Roster& roster) {
  using enum Staff::Position;
  Ptr<StaffBase> manager = roster.GetLineupManager();
  auto show = [&](TeamManageStaffCardItem& item, Staff::Position position, LineupType view) {
    Ptr<StaffBase> staff = roster.GetLineupStaff(position);
    item.Apply(staff, position, staffEvents);
    item.onClickEmptyCard = onClickEmptyCard;
    item.SetSelected(setInfo);
    // A picked staff member marks the slot of his own position; with none picked, the current view
    // decides.
    item.SetEmptySelected(setInfo.destStaff ? setInfo.destStaff->staffPosition() == position
                                            : setInfo.lineupType() == view);
    item.SetLine(manager && staff && staff->staffStyle == manager->staffStyle);
  };
  show(*staff_Manager, Manager, LineupType::Manager);
  setInfo.isPitcherCoach ? show(*staff_Coach, Pitcher, LineupType::Coach_Pitcher)
                         : show(*staff_Coach, Batter, LineupType::Coach_Batter);
}
