#pragma once

#include "economy/items/ItemData.h"

class Roster;
namespace Match {
enum class FieldType : int;
class TeamInfo;
}  // namespace Match

/// The uniforms that the user owns.
namespace Manage::App::Uniform {

/// A uniform's place in a list: worn, then running, then unused; the one that ends first; the larger stack.
struct ItemSort {
  explicit ItemSort(const ItemData& data);
  static int Compare(const Ptr<ItemData>& left, const Ptr<ItemData>& right);

  int order, expireTime, stackCount;
};

ItemData::EquipItemState GetEquipItemState(const ItemData& data);
/// Those that have not expired, in order.
std::vector<Ptr<ItemData>> GatherUniformItems();

}  // namespace Manage::App::Uniform

namespace Manage::Utility {

int GetUniformSpecID(int itemID);
int GetGameUniformID(Match::FieldType fieldType, int specID);
/// Falls back on the team's own uniform.
int GetGameUniformID(Match::FieldType fieldType, int specID, int teamID);
void SetUniformBuff(const Match::TeamInfo& teamInfo);

// Tells a roster which uniform it wears.
void RefreshUniformToRoster(const Ptr<Roster>& roster);
void RefreshUniformToRoster(int rosterNo);
void RefreshUniformToRosterAll();

}  // namespace Manage::Utility
