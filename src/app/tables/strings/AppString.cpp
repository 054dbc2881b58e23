/*
 * Looks up texts first in the downloaded tables and then in a list shipped with the application.
 * `Initialize` must run before the built-in list can supply anything. Player names come from the
 * downloaded table alone.
 */
#include "app/tables/strings/AppString.h"

#include "app/tables/strings/StringTBL.h"

namespace {

StringList& lstString() {
  static StringList list("AppStringTBL");
  return list;
}

}  // namespace

bool AppString::Initialize() {
  // Old entries must go first, since loading an id that is already in the list counts as a
  // repeated key.
  Destroy();
  if (lstString().Load("TBL", "AppStringTBL", true)) return true;
  Log::Error("[TBL] AppStringTBL load failed!");
  return false;
}

void AppString::Destroy() { lstString().Clear(); }

const std::string& AppString::GetString(int stringID, GameSetting::LANGUAGE language) {
  const std::string& text = StringTBL::GetString(stringID, language);
  return text.empty() ? lstString().GetString(stringID, language) : text;
}

const std::string& AppString::GetPlayerString(int stringID, GameSetting::LANGUAGE language) {
  return StringPlayerTBL::GetString(stringID, language);
}
