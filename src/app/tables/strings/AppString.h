#pragma once

#include "app/frame/GameSetting.h"

/// The texts shipped inside the application, which stand in until the downloaded ones are there.
namespace AppString {

bool Initialize();
void Destroy();

/// The downloaded text, else the built-in one, else empty.
const std::string& GetString(int stringID, GameSetting::LANGUAGE language);
const std::string& GetPlayerString(int stringID, GameSetting::LANGUAGE language);

}  // namespace AppString
