#pragma once

struct LegendPlayerTBLData;
namespace Legend {
enum class FilterType : int;
}

/// Finds craftable cards of the type that the user is viewing.
namespace Manage::Utility {

std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByTeamNo(int teamNo);
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByPosNo(int positionNo);
/// The cards of the release with that index.
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByIndex(int index);

/// Whether the user has the card that one of the recipe's open slots asks for by name.
bool CheckLegendMaterialRegist(int legendUID);
/// The same for any card of a release, team or position.
bool CheckLegendMaterialRegist(Legend::FilterType type, int index);

}  // namespace Manage::Utility
