#pragma once

#include "app/frame/SceneType.h"

/// Shows, without being asked for, the offers for a scene: first those for real money, then pictures that lead to other
/// offers, and in the main menu also the offers that the user has unlocked by achieving something in play. Each box
/// waits until the one before has been closed.
void PresentOffers(SceneType scene, int subScene = 0);
/// Shows the offers of the main menu, but not before the user has received the day's gift.
void PresentMenuOffers();
