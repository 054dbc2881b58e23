#pragma once

#include "engine/base/Date.h"

class Texture;
struct ClubBuffData;

namespace Club::Utility {

/// "1d 3h", "5h 20m" or "under a minute".
std::string GetTime(TimeSpan span);
/// "10%" or "+500"; empty without a buff.
std::string GetStringBuffEff(const ClubBuffData* data);
/// What the buff does, how much and for how long.
std::string GetBuffName(const ClubBuffData& data);
/// Null for an unknown buff.
Ptr<Texture> GetBuffIcon(int uID);

}  // namespace Club::Utility
