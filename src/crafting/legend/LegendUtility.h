#pragma once

struct LegendPlayerTBLData;
namespace Legend {
enum class FilterType : int;
}

/// The legends of the card type that the user is viewing.
namespace Manage::Utility {

std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByTeamNo(int teamNo);
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByPosNo(int positionNo);
/// By the index of their release.
std::vector<const LegendPlayerTBLData*> GetLegendPlayerTBLDataByIndex(int index);

/// Whether the user has a card for one of the legend's open fixed slots.
bool CheckLegendMaterialRegist(int legendUID);
/// The same for any legend of a release, team or position.
bool CheckLegendMaterialRegist(Legend::FilterType type, int index);

}  // namespace Manage::Utility
