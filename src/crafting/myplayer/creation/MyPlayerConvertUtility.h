#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

/// The options for the player who is being created, by their index in each list. They depend on earlier choices, so a
/// list has to be read again after every change of position, hands, face or height.
namespace MyPlayer::MyPlayerConvertUtility {

/// The title of the choice; -1 for the main position, and for choices without options.
StringId GetTitleLabelString(MyCostumeType costumeType);

struct Options {
  std::vector<StringId> names;
  /// True if the user can also choose "random".
  bool isRandom = true;
};
Options ConversionData(MyCostumeType costumeType);

/// The index of the option for a new design, or for a user who taps "random"; -1 if there are no options.
int RandomIndex(MyCostumeType costumeType);
/// Gives the player that option; false if it doesn't exist.
bool FindData(MyCostumeType costumeType, int index);
/// The name that a new design shows for its option; -1 if it shows "random" instead.
StringId GetApplyString(MyCostumeType costumeType, int index);

}  // namespace MyPlayer::MyPlayerConvertUtility
