#pragma once

#include "app/frame/GameSetting.h"

class StadiumManager;

/// The line of `StadiumOptionTBL` for the stadium that the manager has loaded. If `StadiumMaterialTBL` lacks a material
/// of some part, the part is listed without materials, and so keeps those of its model.
std::string StadiumOptionLine(const StadiumManager& manager, GameSetting::GrapicQuality level);
