#pragma once

#include "ui/screens/UIBase.h"

/// The page before the all-star game.
// Partial: only what the scene and the home call.
class SeasonAllStarGameSceneUI : public UIBase {};
