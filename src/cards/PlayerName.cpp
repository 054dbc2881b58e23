#include "cards/PlayerName.h"

#include "app/utility/TextUtility.h"

const std::string& PlayerName::GetString() const {
  return stringName ? *stringName : Manage::Utility::GetPlayerString(stringID);
}
