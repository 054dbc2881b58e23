#pragma once

#include "ui/screens/UIBase.h"

/// The page of the derby's result.
// Partial: only what the scene and the home call.
class SeasonHRDerbyResultSceneUI : public UIBase {};
