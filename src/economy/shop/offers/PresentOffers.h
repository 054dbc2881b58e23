#pragma once

#include "app/frame/SceneType.h"

/// Shows, without being asked for, what is announced for a scene: first the store's offers, then pictures that lead to
/// offers, and in the main menu also the offers that the user has earned in play. Each box waits until the one before
/// has been closed.
void PresentOffers(SceneType scene, int subScene = 0);
/// Shows the offers of the main menu, but not before the user has received the day's gift.
void PresentMenuOffers();
