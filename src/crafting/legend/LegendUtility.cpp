/*
 * Turns a release, team or position into a list of craftable cards, and tells whether a card or a
 * list has something ready to put in. The team and position searches join each card with its
 * player's row; the release search goes through the release table. Both checks depend on the card
 * type selected in LegendManager.
 */
#include "crafting/legend/LegendUtility.h"

#include "cards/recipes/LegendPlayerListTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "crafting/legend/LegendLaunchTBL.h"
#include "crafting/legend/LegendManager.h"
#include "team/recipes/Production.h"

namespace Manage::Utility {
namespace {

using Legends = std::vector<const LegendPlayerTBLData*>;

template <class Value>
Legends LegendsWith(Value PlayerData::* field, Value value) {
  return LegendPlayerListTBL::FindRows([&](const LegendPlayerTBLData& legend) {
    auto* player = PlayerTBL::GetData(legend.playerID);
    // A card whose player is not in the player table is left out.
    return player && player->*field == value && LegendManager::Inst().IsSelectCardType(legend.cardType);
  });
}

}  // namespace

Legends GetLegendPlayerTBLDataByTeamNo(int teamNo) { return LegendsWith(&PlayerData::teamNo, teamNo); }

Legends GetLegendPlayerTBLDataByPosNo(int positionNo) {
  return LegendsWith(&PlayerData::mainPosition, static_cast<PlayerPosition>(positionNo));
}

Legends GetLegendPlayerTBLDataByIndex(int index) {
  auto* launch = LegendLaunchTBL::GetDataListByIndex(index);
  // An unknown index gives an empty list.
  return launch ? LegendPlayerListTBL::GetDataListByReleaseNo(launch->type, launch->launchNo) : Legends();
}

bool CheckLegendMaterialRegist(int legendUID) {
  auto* card = LegendManager::Inst().FindCard(legendUID);
  auto* material = LegendManager::Inst().FindMaterial(legendUID);
  // Only a card in state None qualifies, so one being made or ready to collect gives false.
  return card && card->cardState == Legend::CardState::None && material &&
         Production::HasNamedCard(material->lstPlayer);
}

// An unknown filter type leaves the list empty, and any_of is then false.
bool CheckLegendMaterialRegist(Legend::FilterType type, int index) {
  Legends legends;
  if (type == Legend::FilterType::Release) legends = GetLegendPlayerTBLDataByIndex(index);
  if (type == Legend::FilterType::Team) legends = GetLegendPlayerTBLDataByTeamNo(index);
  if (type == Legend::FilterType::Position) legends = GetLegendPlayerTBLDataByPosNo(index);
  return std::ranges::any_of(legends, [](auto* legend) { return CheckLegendMaterialRegist(legend->legendUID); });
}

}  // namespace Manage::Utility
