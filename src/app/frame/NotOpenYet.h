#pragma once

/// Tells the user, in a toast, that the place they asked for is not part of the game yet.
void ShowNotOpenYet();
