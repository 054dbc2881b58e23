#pragma once

#include "app/frame/SceneType.h"

/// Presents, unasked, what is announced for a scene: products of the store, then pictures that lead to offers, and in
/// the main menu what the user has unlocked in play. Each box waits until the one before has been closed.
void PresentOffers(SceneType scene, int subScene = 0);
/// Those of the main menu, whose day begins with its gift, not with a price.
void PresentMenuOffers();
