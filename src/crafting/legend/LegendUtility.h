#pragma once

struct LegendPlayerTBLData;
namespace Legend {
enum class FilterType : int;
}

/// Finds craftable cards of the type that the user is viewing: legend cards or top cards.
namespace Manage::Utility {

std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByTeamNo(int teamNo);
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByPosNo(int positionNo);
/// The cards that came out together, in the release with that index.
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByIndex(int index);

/// True if the card's recipe asks for a certain player whose card the user has, and the slot for him is still empty.
bool CheckLegendMaterialRegist(int legendUID);
/// True if that is so for any card of a release, a team or a position; `index` is its number.
bool CheckLegendMaterialRegist(Legend::FilterType type, int index);

}  // namespace Manage::Utility
