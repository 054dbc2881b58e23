/*
 * Picks the text on each call; a fixed text wins over the id, even if it is empty.
 */
#include "cards/PlayerName.h"

#include "app/text/TextUtility.h"

const std::string& PlayerName::GetString() const {
  return stringName ? *stringName : Manage::Utility::GetPlayerString(stringID);
}
