/*
 * Offers the choices of one filter and finds the cards for the current one. `type` fixes what
 * `number` means: a release index, a team number or a position. Entries lists the choices with
 * their names, and Legends passes `number` to the matching search.
 */
#include "crafting/legend/list/LegendFilter.h"

#include "cards/tables/PlayerDefinePositionIdTBL.h"
#include "crafting/legend/LegendLaunchTBL.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendUtility.h"
#include "league/tables/TeamGroupTBL.h"

using enum Legend::FilterType;

// A position filter starts at SP, the others at 1.
LegendFilter::LegendFilter(Legend::FilterType type)
    : type(type), number(type == Position ? ToInt(PlayerPosition::SP) : 1) {}

std::vector<LegendFilter::Entry> LegendFilter::Entries() const {
  std::vector<Entry> entries;
  if (type == Release) {
    for (const LegendLaunchTBLData& launch : LegendLaunchTBL::Rows()) {
      // Each card type has its own releases, so only those of the selected type are offered.
      if (LegendManager::Inst().IsSelectCardType(launch.type)) entries.push_back({launch.index, launch.stringDescID});
    }
  }
  if (type == Team) {
    for (const TeamGroupData* club : TeamGroupTBL::GetListDataWithoutGroup())
      entries.push_back({club->teamGroupNo, StringId{club->teamNameShortNo}});
  }
  if (type == Position) {
    for (const PlayerDefinePositionIdData& position : PlayerDefinePositionIdTBL::Rows()) {
      // Pitchers are listed by their role instead.
      if (position.uID != PlayerPosition::P && position.uID != PlayerPosition::Max)
        entries.push_back({ToInt(position.uID), StringId{position.stringID}});
    }
  }
  return entries;
}

std::vector<const LegendPlayerTBLData*> LegendFilter::Legends() const {
  using namespace Manage::Utility;
  if (type == Release) return GetLegendPlayerTBLDataByIndex(number);
  // Whatever is neither Release nor Team is taken as a position.
  return type == Team ? GetLegendPlayerTBLDataByTeamNo(number) : GetLegendPlayerTBLDataByPosNo(number);
}
