#pragma once

#include "app/frame/SceneType.h"

/// Opens boxes with a scene's offers, one after the other, without the user asking for them: first offers for real
/// money, then pictures that lead to other offers, and in the main menu also the offers that the user has unlocked by
/// achieving something in play.
void PresentOffers(SceneType scene, int subScene = 0);
/// Shows the offers of the main menu, but not before the user has received the day's gift.
void PresentMenuOffers();
