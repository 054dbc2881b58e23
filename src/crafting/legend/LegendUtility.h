#pragma once

struct LegendPlayerTBLData;
namespace Legend {
enum class FilterType : int;
}

/// Finds craftable cards of the type that the user is viewing: legend cards or top cards.
namespace Manage::Utility {

std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByTeamNo(int teamNo);
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByPosNo(int positionNo);
/// The cards of the release with that index.
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByIndex(int index);

/// Whether a slot of the recipe that asks for a certain player is still empty although the user has his card.
bool CheckLegendMaterialRegist(int legendUID);
/// Whether that is so for any recipe of a release, team or position, whose number is `index`.
bool CheckLegendMaterialRegist(Legend::FilterType type, int index);

}  // namespace Manage::Utility
