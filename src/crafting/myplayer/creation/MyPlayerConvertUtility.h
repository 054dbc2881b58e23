#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

/// What the player in creation may still be: the lists of options, by their place in the list. They depend on what was
/// chosen before, so a list is asked for anew after every change of position, hands, face or height.
namespace MyPlayer::MyPlayerConvertUtility {

/// The name of the choice; -1 for one without a list.
StringId GetTitleLabelString(MyCostumeType costumeType);

struct Options {
  std::vector<StringId> names;
  /// Whether "random" is offered too.
  bool isRandom = true;
};
Options ConversionData(MyCostumeType costumeType);

/// The option that a start or "random" takes; -1 for a choice without options.
int RandomIndex(MyCostumeType costumeType);
/// Gives him that option; false when there is none.
bool FindData(MyCostumeType costumeType, int index);
/// What a start choice shows; -1 for a choice that keeps its secret.
StringId GetApplyString(MyCostumeType costumeType, int index);

}  // namespace MyPlayer::MyPlayerConvertUtility
