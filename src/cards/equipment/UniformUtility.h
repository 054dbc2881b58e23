#pragma once

#include "user/items/ItemData.h"

class Roster;
namespace Match {
enum class FieldType : int;
class TeamInfo;
}  // namespace Match

/// The uniforms that the user owns.
namespace Manage::App::Uniform {

/// Sorts uniforms: worn ones first, then those that were worn before and whose time still runs, then unused ones. Among
/// equals, the one that ends first comes first, then the larger stack.
struct ItemSort {
  explicit ItemSort(const ItemData& data);
  static int Compare(const Ptr<ItemData>& left, const Ptr<ItemData>& right);

  int order, expireTime, stackCount;
};

ItemData::EquipItemState GetEquipItemState(const ItemData& data);
/// The user's uniforms that have not expired, in the order of `ItemSort`.
std::vector<Ptr<ItemData>> GatherUniformItems();

}  // namespace Manage::App::Uniform

namespace Manage::Utility {

int GetUniformSpecID(int itemID);
int GetGameUniformID(Match::FieldType fieldType, int specID);
/// Returns the team's own uniform if no uniform has that `specID`.
int GetGameUniformID(Match::FieldType fieldType, int specID, int teamID);
void SetUniformBuff(const Match::TeamInfo& teamInfo);

// These tell a roster which uniform it wears, after the user's items have changed.
void RefreshUniformToRoster(const Ptr<Roster>& roster);
void RefreshUniformToRoster(int rosterNo);
void RefreshUniformToRosterAll();

}  // namespace Manage::Utility
