#pragma once

#include "cards/myplayer/MyPlayerBase.h"

/// What the user can choose for the player who is being created. Each choice, such as the hair, has a list of options,
/// which are known by their index. The options depend on earlier choices, so a list has to be read again after every
/// change of position, hands, face or height.
namespace MyPlayer::MyPlayerConvertUtility {

/// The title of a choice. It is -1 for the main position, and for choices without options.
StringId GetTitleLabelString(MyCostumeType costumeType);

struct Options {
  std::vector<StringId> names;
  /// True if the user can also choose "random".
  bool isRandom = true;
};
Options ConversionData(MyCostumeType costumeType);

/// The index of the option that a new player begins with, or gets when the user taps "random"; -1 for choices without
/// options.
int RandomIndex(MyCostumeType costumeType);
/// Despite its name, gives the player this option; false if it doesn't exist.
bool FindData(MyCostumeType costumeType, int index);
/// The name that the screen shows for the option with which a new player begins; -1 if the screen says "random"
/// instead.
StringId GetApplyString(MyCostumeType costumeType, int index);

}  // namespace MyPlayer::MyPlayerConvertUtility
