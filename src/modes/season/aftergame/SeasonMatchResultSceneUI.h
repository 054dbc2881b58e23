#pragma once

#include "ui/screens/UIBase.h"

/// Holds the pages after a game.
// Partial: only what the scene and the home call.
class SeasonMatchResultSceneUI : public UIBase {};
