#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

/// The options for the player who is being created, by their index in each list. They depend on earlier choices, so a
/// list has to be read again after every change of position, hands, face or height.
namespace MyPlayer::MyPlayerConvertUtility {

/// The title of the list; -1 if there is no list.
StringId GetTitleLabelString(MyCostumeType costumeType);

struct Options {
  std::vector<StringId> names;
  /// True if the user can also choose "random".
  bool isRandom = true;
};
Options ConversionData(MyCostumeType costumeType);

/// The option for a new design and for "random"; -1 if there are no options.
int RandomIndex(MyCostumeType costumeType);
/// Gives the player that option; false if it doesn't exist.
bool FindData(MyCostumeType costumeType, int index);
/// The name of the option that a new design starts with; -1 if only "random" is shown.
StringId GetApplyString(MyCostumeType costumeType, int index);

}  // namespace MyPlayer::MyPlayerConvertUtility
