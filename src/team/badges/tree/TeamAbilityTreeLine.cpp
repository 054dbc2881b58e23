/*
 * Stretches a line piece between the middles of two neighbouring cells and lights it by the state
 * of the badge it starts from. `Apply` places it once, while `Refresh` can be repeated as badges
 * are completed.
 */
#include "team/badges/tree/TeamAbilityTreeLine.h"

#include "engine/scene/FieldList.h"
#include "team/badges/TeamAbilityLineTBL.h"
#include "team/badges/TeamAbilityManager.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityTreeLine", TeamAbilityTreeLine)

void TeamAbilityTreeLine::Describe(Fields& f) { FIELDS(eff_On, eff_Off, thickness); }

void TeamAbilityTreeLine::Apply(const TeamAbilityLineData& data, Vec2 cellSize) {
  teamAbilityID = data.teamAbilityID;
  // Rows count downwards but y grows upwards: row 1, column 2 gives (2.5, -1.5) times the cell
  // size.
  auto middleOf = [&](TreePosition cell) { return Vec2(cell.column + 0.5f, -cell.row - 0.5f) * cellSize; };
  Vec2 from = middleOf(data.pos()), to = middleOf(data.pos().Next(data.type));
  // For cells 100 apart in a row and a thickness of 8, the piece is 108 by 8. The extra length
  // closes the corners where pieces meet.
  Vec2 size = glm::abs(to - from) + thickness;
  object().name = Format("Line{0}_{1}", data.teamAbilityID, data.endTeamAbilityID);
  object().box.wish = {Extent::Units(size.x), Extent::Units(size.y)};
  object().localPosition = Vec3((from + to) / 2.f, 0);
}

void TeamAbilityTreeLine::Refresh() {
  const TeamAbilityInfo* info = TeamAbilityManager::Inst().GetTeamAbilityInfo(teamAbilityID);
  bool isLit = info && info->bComplete();
  eff_On->SetActive(isLit);
  eff_Off->SetActive(!isLit);
}
