#pragma once

#include "ui/screens/UIBase.h"

/// Holds the reward pages of a stage's end.
// Partial: only what the scene and the home call.
class SeasonResultSceneUI : public UIBase {};
