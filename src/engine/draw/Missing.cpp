/*
 * Keeps the pairs of kind and name already logged in a static set, so repeats stay silent.
 */
#include "engine/draw/Missing.h"

void WarnMissing(std::string_view kind, std::string_view name) {
  static std::set<std::pair<std::string, std::string>> told;
  if (told.emplace(kind, name).second) Log::Warning("The {0} \"{1}\" is missing", kind, name);
}
